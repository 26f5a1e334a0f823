import { readRedirect } from './readRedirect';

const AWAITED = 'https://talvoren.example/deep-link/oauth/redirect/';
const granted = { kind: 'granted', code: 'a/b' };

test.each([
  ['https://provider.example/login?code=a&state=s1', { kind: 'elsewhere' }],
  [`${AWAITED.slice(0, -1)}?code=a&state=s1`, { kind: 'elsewhere' }],
  [AWAITED, { kind: 'bare' }],
  [`${AWAITED}?code=a%2Fb&state=s1`, granted],
  [`${AWAITED}further#code=a/b&state=s1&next=?`, granted],
  [`${AWAITED}?state=s1&code=a/b#_`, granted],
  [`${AWAITED}?code=a&state=earlier`, { kind: 'refused' }],
  [`${AWAITED}?code=a`, { kind: 'refused' }],
  [`${AWAITED}?error=access_denied&state=s1`, { kind: 'refused' }],
  [`${AWAITED}?state=s1&code=#_`, { kind: 'refused' }],
])('%s', (address, meaning) => {
  expect(readRedirect(address, AWAITED, 's1')).toEqual(meaning);
});
