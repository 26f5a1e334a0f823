import { Refusal } from '../../graphql/context';
import type { Member } from '../../world/members';

/** Takes credits off a balance, or refuses. Call it after every other check, so that a refusal costs nothing. */
export function charge({ account }: Member, credits: number) {
  if (!Number.isInteger(credits) || credits < 1)
    throw new Refusal('The amount must be a whole number above 0.');
  if (account.credits < credits) throw new Refusal('You do not have enough credits.');
  account.credits -= credits;
}
