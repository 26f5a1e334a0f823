import { toRows } from './rows';

test.each([
  ['abcde', 3, ['0:abc/3', '3:de/3']],
  ['ab-cdef', 3, ['0:ab/3', '2:-/1', '3:cde/3', '6:f/3']],
  ['--a', 2, ['0:-/1', '1:-/1', '2:a/2']],
  ['ab', 1, ['0:a/1', '1:b/1']],
  ['', 3, []],
])('"%s" in %i columns, where a dash is wide', (letters, columns, expected) => {
  const rows = toRows(letters.split(''), columns, (letter) => letter === '-');
  expect(rows.map(({ start, items, cells }) => `${start}:${items.join('')}/${cells}`)).toEqual(expected);
});
