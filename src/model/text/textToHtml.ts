import { FilterXSS } from 'xss';
import { colonsToEmoji } from './emoji';

const sanitiser = new FilterXSS({
  allowList: { br: [] },
  stripIgnoreTag: true,
  stripIgnoreTagBody: ['script', 'style'],
});

// As in "1 < 2": the sanitiser would take it for a tag and drop the text behind it.
const OPENS_NO_TAG = /<(?![a-z/!])/gi;

/** A member's text with its emoji and line breaks, and no other markup. No view uses it. */
export const textToHtml = (text: string) =>
  // Emoji first: an emoticon at a line's end would no longer stand alone next to a tag.
  sanitiser.process(colonsToEmoji(text).replace(OPENS_NO_TAG, '&lt;').replaceAll('\n', '<br/>'));
