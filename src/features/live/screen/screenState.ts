import type { LiveGift } from '@/api/enums';
import type { LiveComment, LiveStreamData } from '@/api/types';
import type { Maybe } from '@/model/maybe';

export type Ending = 'ended' | 'banned' | 'left';

export type LiveScreenState = {
  currentViewers: number;
  comments: readonly LiveComment[];
  /** What the popup shows. Each gift that arrives is a new object. */
  popup?: { gift: LiveGift };
  /** As the server knows it. The host goes by the own camera. */
  videoActive: boolean;
  lastActiveVideoDate?: Maybe<string>;
  lastPollDate: string;
  /** How far the device's clock is ahead of the server's, in milliseconds; the quickest answer told it best. */
  clockLead: number;
  ending?: Ending;
};

export const openedAt = (moment: Date): LiveScreenState => ({
  currentViewers: 0,
  comments: [],
  videoActive: false,
  lastPollDate: moment.toISOString(),
  clockLead: Infinity,
});

type Answer = Pick<LiveStreamData, 'isSending' | 'isBanned' | 'lastPollDate'> & Partial<LiveStreamData>;

/** The state after one answer of the poll, which arrived at `now`. */
export function applyAnswer(state: LiveScreenState, answer: Answer, now: number): LiveScreenState {
  if (state.ending) return state;
  if (!answer.isSending) return { ...state, ending: 'ended' };
  if (answer.isBanned) return { ...state, ending: 'banned' };

  // A field that is left out keeps its value; a null doesn't.
  const { currentViewers = state.currentViewers, lastActiveVideoDate = state.lastActiveVideoDate } = answer;
  return {
    ...updateComments(state, answer.comments ?? []),
    currentViewers: currentViewers ?? 0,
    videoActive: answer.videoActive ?? false,
    lastActiveVideoDate,
    lastPollDate: answer.lastPollDate,
    clockLead: Math.min(state.clockLead, now - Date.parse(answer.lastPollDate)),
  };
}

function updateComments(state: LiveScreenState, batch: readonly LiveComment[]): LiveScreenState {
  const unseen = new Map(batch.map((entry) => [entry._id, entry]));
  for (const { _id } of state.comments) unseen.delete(_id);
  if (unseen.size === 0) return state;

  const fresh = [...unseen.values()];
  const gift = fresh.find((entry) => entry.gift)?.gift;
  return { ...state, comments: [...state.comments, ...fresh], popup: gift ? { gift } : state.popup };
}
