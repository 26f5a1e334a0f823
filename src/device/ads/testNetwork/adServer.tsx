import { cover } from '@/device/ads/covers';
import type { TestAd, TestAnswers } from './answers';
import { InterstitialView, RewardedView } from './views';

const TIME_LIMIT = 10_000;

type Details = Record<string, string>;

async function post<Name extends keyof TestAnswers>(
  origin: string,
  name: Name,
  details?: Details,
): Promise<TestAnswers[Name]> {
  const answer = await fetch(`${origin}/ads/${name}?${new URLSearchParams(details)}`, {
    method: 'POST',
    signal: AbortSignal.timeout(TIME_LIMIT),
  });
  if (!answer.ok) throw new Error(`The test network's ${name} failed with status ${answer.status}`);
  return answer.json();
}

/** What the two played networks share: the way to the stand-in server, and the list of the calls they got. */
export function connectAdServer(origin: string) {
  const calls: string[] = [];
  let ended = false;

  const unlessEnded = <Result,>(work: Promise<Result>) => work.finally(() => ended && new Promise(() => {}));
  const ask = <Name extends keyof TestAnswers>(name: Name, details?: Details) =>
    unlessEnded(post(origin, name, details));

  return {
    calls,
    ask,
    /** As at the app's end: whatever is under way is never answered. */
    end: () => void (ended = true),
    note: (call: string) => void calls.push(call),
    async load(what: string, nonPersonalized: boolean) {
      calls.push(`${what} load, ${nonPersonalized ? 'non-personalised' : 'personalised'}`);
      const { takes, ad } = await ask('load');
      await unlessEnded(new Promise((resolve) => setTimeout(resolve, takes)));
      if (!ad) throw new Error('No ad to show');
      return ad;
    },
    /** With `onWatched` the ad is a rewarded one. */
    async show(what: string, ad: TestAd | undefined, onWatched?: (ad: TestAd) => void) {
      calls.push(`${what} show`);
      if (!ad) throw new Error('No ad is loaded');
      await ask('display');
      await cover((close) => ({
        view: onWatched ? (
          <RewardedView ad={ad} onWatched={() => onWatched(ad)} onClose={close} />
        ) : (
          <InterstitialView ad={ad} onClose={close} />
        ),
        back: close,
      }));
    },
  };
}

export type AdServer = ReturnType<typeof connectAdServer>;
