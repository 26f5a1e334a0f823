// Writes assets/emoji.json: the little that the app needs of the published emoji-data table.
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const table = createRequire(import.meta.url)('emoji-datasource/emoji.json');

const glyph = ({ unified }) => String.fromCodePoint(...unified.split('-').map((hex) => parseInt(hex, 16)));

// A row is an emoji and its short names, the primary one first.
const rows = table.map((emoji) => [glyph(emoji), ...new Set([emoji.short_name, ...emoji.short_names])]);
const emoticons = table.flatMap((emoji) => (emoji.texts ?? []).map((text) => [text, glyph(emoji)]));

writeFileSync(
  new URL('../assets/emoji.json', import.meta.url),
  `${JSON.stringify({ rows: rows.map((row) => row.join(' ')).join(), emoticons: Object.fromEntries(emoticons) })}\n`,
);
