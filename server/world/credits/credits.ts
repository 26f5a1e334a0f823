export type Gift = {
  _id: string;
  fromId: string;
  toId: string;
  created: Date;
  message?: string;
  credits: number;
  claimedDate?: Date;
};

/** What the receiver of a gift is notified of. */
export const giftNotice = ({ fromId, created }: Pick<Gift, 'fromId' | 'created'>) =>
  ({ type: 'GIFT', userId: fromId, message: 'Sent you a gift!', actionUrl: '/gifts', created }) as const;

/** A member's paid place at the top of the screens of one country. */
export type Spotlight = { _id: string; userId: string; country: string; created: Date };

/** The field of a member that holds the end of each half-price offer. */
export const offerEnds = { boost: 'boostOfferExpireDate', spotlight: 'spotlightOfferExpireDate' } as const;
export type Offer = keyof typeof offerEnds;
