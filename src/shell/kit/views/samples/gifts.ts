import { RECEIVED_GIFTS } from '@/api/main/credits';
import { needed, type Samples } from '@/shell/kit/views/sampleKit';

export const giftSamples = {
  GiftModal: async ({ ask }) => ({
    gift: needed((await ask(RECEIVED_GIFTS, {})).receivedGifts?.[0], 'gift'),
  }),
  SendGiftScreen: async ({ member }) => ({ user: await member() }),
} satisfies Samples;
