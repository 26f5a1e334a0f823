import table from '@assets/emoji.json';
import type { Maybe } from '@/model/maybe';
import { EMOJI_SEQUENCE } from './emojiSequence';
import { escapePattern } from './escapePattern';

const JOINER = '\u200D';
const SKIN_TONE = /\p{Emoji_Modifier}/u;
const COLON_CODE = /:([\w+-]+):(?::(skin-tone-[2-6]):)?/g;

// Keyboards differ in whether they add the sign that asks for the coloured style.
const unstyled = (emoji: string) => emoji.replaceAll('\uFE0F', '');

function readTable() {
  const emojis = new Map<string, string>();
  const codes = new Map<string, string>();
  for (const row of table.rows.split(',')) {
    const [emoji = '', ...names] = row.split(' ');
    codes.set(unstyled(emoji), `:${names[0]}:`);
    for (const name of names) emojis.set(name, emoji);
  }
  return { emojis, codes };
}

// Read at the first use, so that the app's start does not pay for it.
let lookups: ReturnType<typeof readTable> | undefined;
const emojiNamed = (name = '') => (lookups ??= readTable()).emojis.get(name);
const codeOf = (emoji: string) => (lookups ??= readTable()).codes.get(unstyled(emoji));

/** A skin tone travels as a code of its own, behind that of the plain emoji. */
function tonedCodeOf(emoji: string) {
  const tone = SKIN_TONE.exec(emoji)?.[0];
  const code = tone && codeOf(emoji.replace(tone, ''));
  return code ? code + codeOf(tone) : codeOf(emoji);
}

function withTone(emoji: string, tone?: string) {
  if (!tone) return emoji;
  const [first, ...rest] = emoji;
  return first + tone + rest.join('').replace(/^\uFE0F/, '');
}

/** A member's text as it is sent: "Hi 👍" becomes "Hi :+1:". */
export const emojisToColons = (text: string) =>
  text.replace(
    EMOJI_SEQUENCE,
    (emoji) =>
      tonedCodeOf(emoji) ??
      // A couple in two skin tones has no name, but each of its parts has.
      emoji
        .split(JOINER)
        .map((part) => tonedCodeOf(part) ?? part)
        .join(JOINER),
  );

function replaceColonCodes(text: string) {
  let result = '';
  let done = 0;
  const pattern = new RegExp(COLON_CODE);
  for (let found = pattern.exec(text); found; found = pattern.exec(text)) {
    const emoji = emojiNamed(found[1]);
    if (emoji) {
      result += text.slice(done, found.index) + withTone(emoji, emojiNamed(found[2]));
      done = pattern.lastIndex;
    } else {
      // In "8:30:smile:" the colon that seemed to close a code opens one.
      pattern.lastIndex = found.index + 1;
    }
  }
  return result + text.slice(done);
}

const emoticons = new Map(Object.entries(table.emoticons));

const EMOTICON = new RegExp(
  [...emoticons.keys()]
    .sort((a, b) => b.length - a.length)
    .map(escapePattern)
    .join('|'),
  'g',
);
// Slashes and colons set nothing apart ("C:\", ":p:"), and only a blank does before an eight ("(8)", "1.8)").
const ALONE_BEFORE = /(?<=^|\s|[.,;!?…"'([](?!8))/.source;
const ALONE_AFTER = /(?=$|[\s.,;!?…"')\]])/.source;
// Only a short row: a long one can be split in so many ways that a message could freeze the app.
const LONE_EMOTICONS = new RegExp(`${ALONE_BEFORE}(?:${EMOTICON.source}){1,6}${ALONE_AFTER}`, 'g');

const replaceEmoticons = (text: string) =>
  text.replace(LONE_EMOTICONS, (run) => run.replace(EMOTICON, (found) => emoticons.get(found) ?? found));

/** A text from the server as it is shown: "<3", colon codes and emoticons that stand alone become emoji. */
export const colonsToEmoji = (text: string) =>
  replaceEmoticons(replaceColonCodes(text.replaceAll('<3', '❤️')));

/** The message that a chat draws as one large emoji. */
export const isSingleEmoji = (text: Maybe<string>) => text === ':+1:';
