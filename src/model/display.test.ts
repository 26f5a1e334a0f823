import { getMatchScoreColor, hexToRgbString } from './colors';
import { countOf, numberToShortString, popularityText } from './counts';
import { getFileType } from './getFileType';
import { getRandomUuid } from './getRandomUuid';
import { matchText } from './matchText';
import { shuffleArray } from './shuffleArray';
import { safeFileName } from './text/safeFileName';
import { textAreaHelperText } from './text/textInput';
import { textToHtml } from './text/textToHtml';

test.each([
  [999, '999'],
  [1049, '1.0k'],
  [1050, '1.1k'],
  [1150, '1.2k'],
  [999_999, '1000.0k'],
  [1_250_000, '1.3m'],
])('%d is shortened to %s', (count, text) => {
  expect(numberToShortString(count)).toBe(text);
});

test('a single one has a text of its own where the language has one', () => {
  const german: Record<string, string> = {
    questions: 'Fragen',
    '1 questions': '1 Frage',
    replies: 'Antworten',
  };
  const t = (key: string) => german[key] ?? key;
  expect([1, 2].map((count) => countOf(count, 'questions', t))).toEqual(['1 Frage', '2 Fragen']);
  expect(countOf(1, 'replies', t)).toBe('1 Antworten');
});

test('a popularity on a boundary takes the higher label', () => {
  expect([9, 10, 89, 90].map((value) => popularityText(value))).toEqual([
    'very low',
    'low',
    'popular',
    'very popular',
  ]);
});

test('only whole scores from 0 to 10 have a colour', () => {
  const colors = {
    red: 'R',
    orange: 'O',
    yellow: 'Y',
    gray: '-',
    green: 'G',
    blue: 'B',
    purple: 'U',
    pink: 'P',
  };
  const scores = [-1, 0, 1, 2, 3, 4, 5, 6, 7, 7.5, 8, 9, 10, 11];
  expect(scores.map((score) => getMatchScoreColor(score, { colors })).join('')).toBe('-RRROY-GB-UPP-');
});

test.each([
  ['#FF8000', 'rgba(255, 128, 0, 0.5)'],
  ['#f01', 'rgba(255, 0, 17, 0.5)'],
  ['#12345', ''],
  ['red', ''],
])('%s at half strength is %j', (color, text) => {
  expect(hexToRgbString(color, 0.5)).toBe(text);
});

test.each([
  ['Мария Ελένη مريم น้ำ', true],
  ["It's 5:30, ok?\n- yes!", true],
  ['', false],
  ['Hi 😀', false],
  ['a\tb', false],
  ['٣', false],
])('%j has only allowed characters: %s', (text, allowed) => {
  expect(matchText(text)).toBe(allowed);
});

test.each([
  ['Hi :)\n<3', 'Hi 🙂<br />❤️'],
  ['<b onclick="x()">bold</b><script>x()</script><iframe src="x"></iframe>', 'bold'],
  ['1 < 2\n3 > 2', '1 &lt; 2<br />3 &gt; 2'],
  ['<br onload="x()"><img src=x onerror=x()>', '<br>'],
])('%j becomes the HTML %j', (text, html) => {
  expect(textToHtml(text)).toBe(html);
});

test('the hint of a text area counts once there is a text', () => {
  expect(textAreaHelperText('', 200, 'message')).toBe('Add up to 200 characters in message.');
  expect(textAreaHelperText('a', 200, 'message')).toBe('1 of 200');
});

test('an unknown extension is its own media type', () => {
  expect(['jpeg', 'JPG', 'constructor'].map(getFileType)).toEqual(['image/jpeg', 'JPG', 'constructor']);
});

test('a shuffle reaches every order and leaves its list alone', () => {
  const list = Object.freeze([0, 1, 2]);
  expect(new Set(Array.from({ length: 300 }, () => shuffleArray(list).join())).size).toBe(6);
});

test('identifiers are distinct UUIDs of version 4', () => {
  const ids = new Set(Array.from({ length: 50 }, getRandomUuid));
  expect(ids.size).toBe(50);
  for (const id of ids)
    expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});

test.each([
  ['maya.l-88', 'maya.l-88'],
  ['../../a/b', 'ab'],
  ['a\\b?c#d%2F', 'abcd2F'],
])('%s stands in a file name as %s', (text, name) => {
  expect(safeFileName(text)).toBe(name);
});
