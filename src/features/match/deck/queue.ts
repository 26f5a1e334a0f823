import type { Gender } from '@/api/enums';
import type { MatchingMember } from '@/api/types';

/** A request for cards, with the members whom its answer must not bring back. */
type Request = { id: number; gone: string[] };

export type Queue = {
  /** Still to vote on; the first is shown. */
  cards: MatchingMember[];
  /** The card that the last vote sent off. */
  leaving?: MatchingMember;
  /** The members whose votes have not been answered. */
  voting: string[];
  /** How often an answer has started the deck. */
  starts: number;
  refreshing: boolean;
  first?: Request;
  more?: Request;
  /** The id of the latest request. */
  asked: number;
  /** A vote or a start allows one request for more. */
  mayAsk: boolean;
  /** Of the latest request. */
  failure?: unknown;
};

export type DeckView = 'searching' | 'cards' | 'empty' | 'failed';

const ENOUGH_WAITING = 10;

export const UNLOADED: Queue = {
  cards: [],
  voting: [],
  starts: 0,
  refreshing: false,
  asked: 0,
  mayAsk: false,
};

export const isFirstLoad = ({ starts, failure }: Queue) => starts === 0 && !failure;

export const wantsMore = ({ cards, mayAsk, refreshing, first, more }: Queue) =>
  mayAsk && !refreshing && !first && !more && cards.length - 1 < ENOUGH_WAITING;

export function viewOf(queue: Queue): DeckView {
  if (queue.refreshing || isFirstLoad(queue)) return 'searching';
  if (queue.cards.length > 0) return 'cards';
  if (queue.first || queue.more || wantsMore(queue)) return 'searching';
  return queue.failure ? 'failed' : 'empty';
}

export const shownMember = (queue: Queue) => (viewOf(queue) === 'cards' ? queue.cards[0] : undefined);

function asking(queue: Queue, kind: 'first' | 'more'): Queue {
  const id = queue.asked + 1;
  return { ...queue, asked: id, [kind]: { id, gone: queue.voting } };
}

export const askedFirst = (queue: Queue) => asking(queue, 'first');
export const askedMore = (queue: Queue): Queue => ({ ...asking(queue, 'more'), mayAsk: false });

function newcomers(users: MatchingMember[], knownIds: string[] = []) {
  const known = new Set(knownIds);
  return users.filter(({ _id }) => !known.has(_id) && known.add(_id));
}

export const idsOf = (cards: MatchingMember[]) => cards.map(({ _id }) => _id);

/** An answer to the first load replaces the cards, and makes a request for more that is under way void. */
export function started(queue: Queue, users: MatchingMember[]): Queue {
  const { voting, refreshing, asked, starts, first } = queue;
  const cards = newcomers(users, first?.gone);
  return { cards, voting, refreshing, asked, starts: starts + 1, mayAsk: cards.length > 0 };
}

export function gotMore(queue: Queue, id: number, users: MatchingMember[]): Queue {
  if (queue.more?.id !== id) return queue;
  const cards = [...queue.cards, ...newcomers(users, [...queue.more.gone, ...idsOf(queue.cards)])];
  return { ...queue, cards, more: undefined, failure: undefined };
}

export const firstFailed = (queue: Queue, failure: unknown): Queue => ({
  ...queue,
  first: undefined,
  failure,
});

export const moreFailed = (queue: Queue, id: number, failure: unknown): Queue =>
  queue.more?.id === id ? { ...queue, more: undefined, failure } : queue;

export function dropped(queue: Queue, userId: string): Queue {
  const without = (request?: Request) => request && { ...request, gone: [...request.gone, userId] };
  const cards = queue.cards.filter(({ _id }) => _id !== userId);
  return {
    ...queue,
    cards,
    first: without(queue.first),
    more: without(queue.more),
    mayAsk: queue.mayAsk || cards.length < queue.cards.length,
  };
}

/** The cards lie outside the cache, which so can't correct them. */
export function withGender(queue: Queue, userId: string, gender: Gender): Queue {
  const cards = queue.cards.map((card) =>
    card._id === userId && card.profile ? { ...card, profile: { ...card.profile, gender } } : card,
  );
  return { ...queue, cards };
}

export const voted = (queue: Queue, member: MatchingMember): Queue => ({
  ...dropped(queue, member._id),
  leaving: member,
  voting: [...queue.voting, member._id],
});

export const voteEnded = (queue: Queue, userId: string): Queue => ({
  ...queue,
  voting: queue.voting.filter((id) => id !== userId),
});

/** The leaving, the shown and the next card, at their places -1, 0 and 1. */
export function drawnCards({ leaving, cards }: Queue) {
  const waiting = cards.slice(0, 2).map((member, place) => ({ member, place }));
  // After a failed vote its member can be dealt again.
  const isBack = waiting.some(({ member }) => member._id === leaving?._id);
  return leaving && !isBack ? [{ member: leaving, place: -1 }, ...waiting] : waiting;
}
