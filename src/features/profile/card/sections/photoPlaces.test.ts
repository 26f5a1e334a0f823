import { photoPlaces } from './photoPlaces';

// Each letter is a photo, and "P" the profile photo.
test.each([
  ['Pa', '-----', ''],
  ['aPb', 'ab---', ''],
  ['Pabc', 'abc--', ''],
  ['Pabcde', 'abcd-', ''],
  ['abcdef', 'abcde', ''],
  ['Pabcdefgh', 'abcde', 'fgh'],
])('of the photos %s, %s stand between the panels and "%s" behind them', (photos, between, behind) => {
  const { fillers, tail } = photoPlaces(
    [...photos].map((uploadId) => ({ uploadId })),
    { uploadId: 'P' },
  );
  const letters = (list: typeof fillers) => list.map((photo) => photo?.uploadId ?? '-').join('');
  expect([letters(fillers), letters(tail)]).toEqual([between, behind]);
});
