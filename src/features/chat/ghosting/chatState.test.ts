import { chatState, endedText } from './chatState';

const silent = (you: boolean, receiver: boolean) => ({ ghostingStatus: { you, receiver } });
const both = silent(true, true);

test.each([
  ['nothing known', {}, false, undefined, undefined],
  ['an end, whatever else holds', { ...both, ended: true, ghostingIds: ['me'] }, false, 'ended', 'ended'],
  ['both reported', { ...both, ghostingIds: ['other', 'me'] }, false, 'reported', 'reported'],
  ['the other reported', { ...both, ghostingIds: ['other'] }, true, 'reporter', 'reporter'],
  ['both silent', both, false, 'beingGhosted', 'maybeGhosting'],
  ['both silent, ignored', both, true, 'maybeGhosting', 'maybeGhosting'],
  ['the other silent', silent(false, true), false, 'beingGhosted', 'beingGhosted'],
  ['the other silent, ignored', silent(false, true), true, undefined, undefined],
])('%s', (_, chat, ignored, ghostedFirst, ghostingFirst) => {
  const viewer = { meId: 'me', ignored };
  expect(chatState(chat, viewer, ['beingGhosted', 'maybeGhosting'])).toBe(ghostedFirst);
  expect(chatState(chat, viewer, ['maybeGhosting', 'beingGhosted'])).toBe(ghostingFirst);
});

test.each([
  ['me', 'You ended the chat'],
  ['other', 'The chat was ended by jonas'],
  ['gone', 'The chat was ended'],
  [null, 'The chat was ended'],
])('a chat ended by %s reads "%s"', (endedByUserId, text) => {
  const members = [
    { _id: 'me', username: 'maya' },
    { _id: 'other', username: 'jonas' },
  ];
  expect(endedText({ endedByUserId, members }, 'me', (key) => key)).toBe(text);
});
