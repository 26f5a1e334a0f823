/** What a member told the developers: through the feedback form, or on deleting the account. */
export type Feedback = { byUserId: string; subject: string; message: string; created: Date };
