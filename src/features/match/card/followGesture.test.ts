import { useDialogs } from '@/core/navigation/dialogs';
import { resetStores } from '@/core/stores/reset';
import { useCurrentToast } from '@/core/toasts';
import { followGesture } from './followGesture';
import type { Gesture } from './gestures';

afterEach(resetStores);

function outcomeOf(gesture: Gesture, yesVotesLeft: number, hotLikesLeft: number, isSent = true) {
  const done: string[] = [];
  followGesture(gesture, {
    yesVotesLeft,
    hotLikesLeft,
    vote(yes, hot) {
      done.push(hot ? 'hot like' : yes ? 'yes' : 'no');
      return isSent;
    },
    handleOpenProfile: () => done.push('profile'),
    toggleControls: () => done.push('controls'),
  });
  const toast = useCurrentToast.getState();
  return [...done, ...useDialogs.getState().map(({ name }) => name), ...(toast ? [toast.text] : [])];
}

test.each<[Gesture, number, number, string[]]>([
  ['left', 1, 0, ['no']],
  ['right', 1, 0, ['yes']],
  ['up', 1, 1, ['hot like', '🔥 Hot Like used! 🔥']],
  ['up', 1, 0, ['HotLikesModal']],
  ['left', 0, 1, []],
  ['right', 0, 1, []],
  ['up', 0, 1, ['VotesModal']],
  ['down', 0, 0, ['profile']],
  ['tap', 0, 0, ['controls']],
  ['right', -1, 1, []],
  ['up', -1, 1, []],
])('%s with %i likes and %i hot likes: %j', (gesture, likes, hotLikes, outcome) => {
  expect(outcomeOf(gesture, likes, hotLikes)).toEqual(outcome);
});

test('a hot like that the deck drops is not announced', () => {
  expect(outcomeOf('up', 1, 1, false)).toEqual(['hot like']);
});
