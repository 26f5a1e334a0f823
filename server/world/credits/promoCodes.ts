export type PromoCode = {
  /** In capitals. */
  code: string;
  credits: number;
  expires: Date;
  /** By all members together. */
  maxUses: number;
  /** Member ids. */
  usedBy: string[];
};
