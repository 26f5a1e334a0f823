/** What the server may leave out. */
export type Maybe<Value> = Value | null | undefined;
