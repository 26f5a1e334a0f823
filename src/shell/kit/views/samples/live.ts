import { GET_LIVE_STREAMING_USERS } from '@/api/main/live';
import { JOIN_STREAMIO_LIVE } from '@/api/media';
import { needed, type Samples, type SampleTools } from '@/shell/kit/views/sampleKit';

async function streamer({ ask }: SampleTools) {
  const { getLiveStreamingUsers } = await ask(GET_LIVE_STREAMING_USERS, { limit: 1 });
  return needed(getLiveStreamingUsers[0], 'member who is live');
}

const inStream = async (tools: SampleTools) => ({ userId: (await streamer(tools))._id });

export const liveSamples = {
  LiveCommentModal: inStream,
  LiveGiftModal: async (tools) => ({ ...(await inStream(tools)), gift: 'Rose' }),
  LiveViewersScreen: inStream,
  async StreamIoLiveScreen(tools) {
    const { _id: userId, username } = await streamer(tools);
    const { channel, token } = (await tools.change(JOIN_STREAMIO_LIVE, { userId })).joinStreamIoLive;
    return { channel, token, isHost: false, username };
  },
} satisfies Samples;
