import { REEL_COMMENTS } from '@/api/main/comments';
import { PAGED_REELS } from '@/api/main/reels';
import { ignore, needed, type Samples, type SampleTools } from '@/shell/kit/views/sampleKit';

const firstPage = { page: 1, limit: 20 };

const ownReels = async ({ ask }: SampleTools) =>
  (await ask(PAGED_REELS, { ...firstPage, feedType: 'USER' })).pagedReels.nodes;

const newestReel = async (tools: SampleTools) => needed((await ownReels(tools))[0], 'reel');

export const reelDialogSamples = {
  ReelCommentsModal: async (tools) => ({ reel: await newestReel(tools) }),
  CommentModal: async (tools) => ({ reel: await newestReel(tools), commentType: 'REEL', reloadPost: ignore }),
  ReplyModal: async (tools) => {
    const { reelComments } = await tools.ask(REEL_COMMENTS, {
      ...firstPage,
      reelId: (await newestReel(tools))._id,
    });
    return { comment: needed(reelComments.nodes[0], 'comment'), commentType: 'REEL', reloadComment: ignore };
  },
  ReelUploadModal: { onSelectType: ignore },
  PromoteReelScreen: async (tools) => ({
    reel: (await ownReels(tools)).find(({ promoteDiscount }) => promoteDiscount) ?? (await newestReel(tools)),
  }),
} satisfies Samples;
