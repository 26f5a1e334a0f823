import type { LiveGift } from '@/api/enums';
import type { TextKey } from '@/model/translate';

type GiftRow = {
  /** The file name of a carried picture. */
  picture: string;
  /** In credits. The server charges its own. */
  price: number;
  title: TextKey;
  send: TextKey;
};

export const liveGifts: Record<LiveGift, GiftRow> = {
  Rose: {
    picture: 'rose_icon.png',
    price: 10,
    title: 'Send a Rose with 10 Credits',
    send: 'Send Rose + 10 Credits',
  },
  Heart: {
    picture: 'heart_icon.png',
    price: 100,
    title: 'Send a Heart with 100 Credits',
    send: 'Send Heart + 100 Credits',
  },
  Kiss: {
    picture: 'lips_icon.png',
    price: 500,
    title: 'Send a Kiss with 500 Credits',
    send: 'Send Kiss + 500 Credits',
  },
  Diamond: {
    picture: 'diamond_icon.png',
    price: 1000,
    title: 'Send a Diamond with 1000 Credits',
    send: 'Send Diamond + 1000 Credits',
  },
};

/** A gift that a newer server knows, and this app doesn't, looks like the rose. */
export const giftImage = (gift: LiveGift) => (liveGifts[gift] ?? liveGifts.Rose).picture;
