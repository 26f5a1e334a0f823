import { verbPhrase } from './verbPhrase';

test.each<[Record<string, string>, string]>([
  [{}, 'Send 5 $&'],
  [{ Send: 'Lähetä' }, 'Lähetä 5 $&'],
  [{ Send: 'Senden', 'Send {{1}}': '{{1}} senden' }, '5 $& senden'],
])('with the texts %j it reads "%s"', (texts, phrase) => {
  expect(verbPhrase((key) => texts[key] ?? key, 'Send', '5 $&')).toBe(phrase);
});
