import { type Sample, type Samples, sampleTools, type Texts, type Views } from './sampleKit';
import { authSamples } from './samples/auth';
import { callSamples } from './samples/call';
import { chatDialogSamples } from './samples/chatDialogs';
import { conversationSamples } from './samples/conversation';
import { discoverSamples } from './samples/discover';
import { giftSamples } from './samples/gifts';
import { groupSamples } from './samples/groups';
import { houseSamples } from './samples/house';
import { inviteSamples } from './samples/invites';
import { liveSamples } from './samples/live';
import { matchSamples } from './samples/match';
import { mediaSamples } from './samples/media';
import { moderationSamples } from './samples/moderation';
import { profileSamples } from './samples/profile';
import { reelDialogSamples } from './samples/reelDialogs';
import { surveySamples } from './samples/surveys';
import { travelSamples } from './samples/travel';

type NeedsParams<Params> = undefined extends Params ? false : object extends Params ? false : true;
type Demanded = { [Name in keyof Views as NeedsParams<Views[Name]> extends true ? Name : never]: unknown };

/** One file a feature. The compiler asks here for every view that can't open without parameters. */
const samples: Partial<Record<string, Sample<object>>> = {
  ...authSamples,
  ...callSamples,
  ...chatDialogSamples,
  ...discoverSamples,
  ...conversationSamples,
  ...giftSamples,
  ...groupSamples,
  ...houseSamples,
  ...inviteSamples,
  ...liveSamples,
  ...matchSamples,
  ...mediaSamples,
  ...moderationSamples,
  ...profileSamples,
  ...reelDialogSamples,
  ...surveySamples,
  ...travelSamples,
} satisfies Samples & Demanded;

/** A text from the address takes the kind of the value that it replaces. Records and functions stay. */
function replaced(value: unknown, text: string | undefined) {
  if (typeof value === 'number') return Number(text);
  if (typeof value === 'boolean') return text === 'true';
  return value === undefined || typeof value === 'string' ? text : value;
}

export async function sampleParams(name: string, texts: Texts) {
  const sample = samples[name];
  const params = typeof sample === 'function' ? await sample(sampleTools(texts)) : sample;
  return Object.entries(texts).reduce<object | undefined>(
    (all, [key, text]) => ({ ...all, [key]: replaced(params?.[key], text) }),
    params,
  );
}
