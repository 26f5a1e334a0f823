import { isOlderVersion } from './versions';

test.each([
  ['1.4.2', '1.5.0', true],
  ['1.9.10', '1.10.0', true],
  ['1.10.0', '1.9.10', false],
  ['1.10.0', '2.0.0', true],
  ['1.2', '1.2.1', true],
  ['1.2', '1.2.0', false],
  ['1.0.0', '1.0.0', false],
  ['', '1.0.0', false],
  ['1.0.0', null, false],
])('%j is older than %j: %s', (version, other, older) => {
  expect(isOlderVersion(version, other)).toBe(older);
});
