import published from 'emoji-datasource/emoji.json';
import {
  colonEmojiToReactionValue,
  reactionCountsToColonEmojis,
  reactionValueToColonEmoji,
} from '@/model/reactions';
import { colonsToEmoji, emojisToColons } from './emoji';

test.each([
  ['I<3you <3<3', 'I❤️you ❤️❤️'],
  [':thumbsup::+1:', '👍👍'],
  [':poop: :o:', '💩 ⭕'],
  [':) fine, ;-P! :D\n</3', '🙂 fine, 😜! 😄\n💔'],
  ['(see you :))', '(see you 🙂)'],
  ['(:D) :):) 8)', '(😄) 🙂🙂 😎'],
  ['at 8:30:smile:', 'at 8:30😄'],
])('shows %j as %j', (sent, shown) => {
  expect(colonsToEmoji(sent)).toBe(shown);
});

test.each([
  'https://a.example/x',
  '8:30',
  '12:30:45',
  '@user:paul',
  ':no_such:',
  ':constructor:',
  ':p:',
  '(8)',
  'C:\\x',
])('leaves %j as written', (text) => expect(colonsToEmoji(text)).toBe(text));

test.each([
  ['Hi 👍 #1', 'Hi :+1: #1'],
  ['\u2764 \u2764\uFE0F', ':heart: :heart:'],
  ['👩🏽‍💻', ':female-technologist::skin-tone-4:'],
  ['🇩🇪🇫🇷1️⃣', ':de::fr::one:'],
])('sends %j as %j', (written, sent) => {
  expect(emojisToColons(written)).toBe(sent);
});

test('a long row of ambiguous emoticons does not freeze the reader', () => {
  const text = `${':o):>:('.repeat(200)}x`;
  expect(colonsToEmoji(text)).toMatch(/x$/);
});

test('every emoji, in every skin tone, travels as codes and arrives as it was written', () => {
  const damaged = published
    .flatMap((emoji) => [emoji, ...Object.values(emoji.skin_variations ?? {})])
    .map(({ unified }) => String.fromCodePoint(...unified.split('-').map((hex: string) => parseInt(hex, 16))))
    .filter((emoji) => {
      const sent = emojisToColons(emoji);
      return !/^([\w:+-]|\u200D)+$/.test(sent) || colonsToEmoji(sent) !== emoji;
    });
  expect(damaged).toEqual([]);
});

describe('reactions', () => {
  test.each([
    [[1, 1, 1, 1, 1, 1, 1, 1], '👍❤️🤗🤣🤩😢😡😘'],
    [[2, 0, 1, 0, 0, 0, 0, 3], '👍🤗😘'],
    [[null, 4], '❤️'],
    [null, ''],
  ])('the counts %j show %j', (counts, shown) => {
    expect(colonsToEmoji(reactionCountsToColonEmojis(counts))).toBe(shown);
  });

  test('only the exact code is a reaction', () => {
    expect([':heart:', ':HEART:', ' :heart:'].map(colonEmojiToReactionValue)).toEqual([
      'LOVE',
      'NO_REACTION',
      'NO_REACTION',
    ]);
    expect(reactionValueToColonEmoji('WOW')).toBe(':star-struck:');
    expect(reactionValueToColonEmoji('NO_REACTION')).toBe('');
  });
});
