/*
 * Compares flags as rendered HTML: the listed codes give distinct drawings, the paired ones give
 * equal drawings, and codes without a flag give null.
 */
import { render } from '@testing-library/react';
import { getFlagForLang } from './getFlagForLang';

const codes =
  'bg ca cs da de el en es et fi fr hi hr hu id it ja km ko lt lv ms nl no ph pl pt ro ru sk sv th tr uk vi zh'.split(
    ' ',
  );
const drawing = (code: string) => render(getFlagForLang(code, 60, 30)).container.innerHTML;

test('each language has a flag of its own, in the given box and without ids that could clash on a page', () => {
  const drawings = codes.map(drawing);

  // `codes` holds 36 entries, so a smaller set would mean that two languages got the same drawing.
  expect(new Set(drawings).size).toBe(36);
  for (const flag of drawings) {
    expect(flag).toContain('viewBox="0 0 640 480" width="60" height="30"');
    expect(flag).not.toMatch(/ id=|NaN|undefined/);
  }
});

test.each([
  ['fil', 'ph'],
  ['in', 'hi'],
])('%s shares the flag of %s', (code, other) => {
  expect(drawing(code)).toBe(drawing(other));
});

test.each(['ar', 'cimode', 'en-US', '', 'constructor'])('%p has no flag', (code) => {
  expect(getFlagForLang(code, 60, 30)).toBeNull();
});
