export type Gift = {
  _id: string;
  fromId: string;
  toId: string;
  created: Date;
  message?: string;
  credits: number;
  claimedDate?: Date;
};

/** A member's paid place at the top of the screens of one country. */
export type Spotlight = { _id: string; userId: string; country: string; created: Date };
