import { nodesToRows, RowType } from './rows';

const { GroupAd, BannerAd } = RowType;

// prettier-ignore
test.each([
  [0, 0, []],
  [29, 10, []],
  [30, 11, [[10, GroupAd]]],
  [31, 12, [[10, GroupAd]]],
  [57, 21, [[10, GroupAd], [20, BannerAd]]],
  [85, 32, [[10, GroupAd], [20, BannerAd], [30, GroupAd]]],
])('%i members make %i rows, with ads at %j', (count, length, ads) => {
  const members = Array.from({ length: count }, (_, index) => ({ _id: String(index) }));
  const rows = nodesToRows(members);
  expect(rows).toHaveLength(length);
  expect(rows.flatMap(({ type }, place) => (type === RowType.User ? [] : [[place, type]]))).toEqual(ads);
  expect(rows.flatMap(({ users }) => users)).toEqual(members);
});
