import { adControls } from './subjects/adControls';
import { challengeControls } from './subjects/challengeControls';
import { creditControls } from './subjects/creditControls';
import { faultControls } from './subjects/faultControls';
import { liveControls } from './subjects/liveControls';
import { notificationControls } from './subjects/notificationControls';
import { peopleControls } from './subjects/peopleControls';
import { reelControls } from './subjects/reelControls';
import { signInControls } from './subjects/signInControls';
import { uploadControls } from './subjects/uploadControls';
import { voteControls } from './subjects/voteControls';
import { worldControls } from './subjects/worldControls';

/** Each row is a method of `control`, a form on the control page and a path of its API. */
export const controls = {
  ...worldControls,
  ...faultControls,
  ...adControls,
  ...signInControls,
  ...notificationControls,
  ...uploadControls,
  ...reelControls,
  ...liveControls,
  ...creditControls,
  ...voteControls,
  ...challengeControls,
  ...peopleControls,
};
