/** What the server may leave out. */
export type Maybe<Value> = Value | null | undefined;

/** Fields of a server record, any of which may be missing. Naming one that the schema lacks is an error. */
export type Some<Whole, Field extends keyof Whole> = { [Name in Field]?: Maybe<Whole[Name]> };
