import type { UserCardFragment } from '@/api/types';
import { toRows } from '@/ui/lists/rows';

export const RowType = { User: 0, BannerAd: 1, GroupAd: 3 } as const;
export type RowType = (typeof RowType)[keyof typeof RowType];

export type PeopleRow<Member = UserCardFragment> = { type: RowType; users: Member[]; key: string };

export const COLUMNS = 3;
const AD_EVERY = 10;

export const getUserRowHeight = (windowWidth: number) => (windowWidth > 600 ? 300 : 175);

export const nodesToRowsBasic = <Member extends { _id: string }>(members: readonly Member[]) =>
  toRows(members, COLUMNS).map(({ items }): PeopleRow<Member> => ({
    type: RowType.User,
    users: items,
    key: items[0]._id,
  }));

/** After every tenth row, if it is full, comes an ad row, which counts too: a group's and a banner in turn. */
export function nodesToRows<Member extends { _id: string }>(members: readonly Member[]) {
  const rows: PeopleRow<Member>[] = [];
  for (const row of nodesToRowsBasic(members)) {
    const count = rows.push(row);
    if (count % AD_EVERY !== 0 || row.users.length < COLUMNS) continue;
    const type = count % (2 * AD_EVERY) === 0 ? RowType.BannerAd : RowType.GroupAd;
    rows.push({ type, users: [], key: `ad ${count}` });
  }
  return rows;
}
