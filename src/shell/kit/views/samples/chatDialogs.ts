import { CHAT_FOR_USER } from '@/api/main/chats';
import { ignore, type Samples, type SampleTools } from '@/shell/kit/views/sampleKit';

const inChat = async ({ ask, member }: SampleTools) => ({
  chat: (await ask(CHAT_FOR_USER, { userId: (await member())._id })).chatForUser,
});

export const chatDialogSamples = {
  ConfirmPrivateMediaAccessModal: { username: 'jonas' },
  EndChatMessageModal: { callback: ignore },
  EndChatModal: inChat,
  MessageAttachmentModal: inChat,
  ShareInChatScreen: { shortCode: '@user:jonas' },
} satisfies Samples;
