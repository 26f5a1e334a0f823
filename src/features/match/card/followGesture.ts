import { openModal } from '@/core/navigation/dialogs';
import { hapticImpactLight } from '@/device/system/haptics';
import { announceHotLike } from '@/features/match/vote/announceHotLike';
import type { Gesture } from './gestures';

export type GestureTargets = {
  /** Below 0 while the count is unknown. */
  yesVotesLeft: number;
  hotLikesLeft: number;
  /** Tells whether the vote was sent. */
  vote: (matchVote: boolean, hotLike: boolean) => boolean;
  handleOpenProfile: () => void;
  toggleControls: () => void;
};

const effects: Record<Gesture, (targets: GestureTargets) => void> = {
  left({ yesVotesLeft, vote }) {
    if (yesVotesLeft > 0) vote(false, false);
  },
  right({ yesVotesLeft, vote }) {
    if (yesVotesLeft <= 0) return;
    hapticImpactLight();
    vote(true, false);
  },
  up({ yesVotesLeft, hotLikesLeft, vote }) {
    if (yesVotesLeft < 0) return;
    if (yesVotesLeft === 0) return openModal('VotesModal');
    if (hotLikesLeft < 1) return openModal('HotLikesModal');
    hapticImpactLight();
    if (vote(true, true)) announceHotLike();
  },
  down: ({ handleOpenProfile }) => handleOpenProfile(),
  tap({ toggleControls }) {
    hapticImpactLight();
    toggleControls();
  },
};

export const followGesture = (gesture: Gesture, targets: GestureTargets) => effects[gesture](targets);
