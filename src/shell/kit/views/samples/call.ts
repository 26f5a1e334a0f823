import { CHAT_FOR_USER } from '@/api/main/chats';
import { GET_STREAMIO_CALLDATA } from '@/api/media';
import { needed, type Samples } from '@/shell/kit/views/sampleKit';

export const callSamples = {
  async StreamIoVideoScreen({ ask, member }) {
    const user = await member();
    const chatId = (await ask(CHAT_FOR_USER, { userId: user._id })).chatForUser._id;
    const { getStreamIoCallData } = await ask(GET_STREAMIO_CALLDATA, { chatId, sendMessageRequest: false });
    return { chatId, user, token: needed(getStreamIoCallData.token, 'call token') };
  },
} satisfies Samples;
