import { cleanSuggestion } from './cleanSuggestion';

test.each([
  ['"Hello you 😉"', 'Hello you '],
  ['"Hello you" 😉', 'Hello you" '],
  ['“Say "hi" back”', '“Say "hi" back”'],
  ['Top 1️⃣1 #2 *', 'Top 1 #2 *'],
  ['a🇩🇪b👩🏽‍🚀c©d❤️e', 'abcde'],
  ['"', ''],
])('%s becomes %j', (suggestion, cleaned) => expect(cleanSuggestion(suggestion)).toBe(cleaned));
