/*
 * Plays an ad network whose behaviour is set by the world's `testAds`. Each route asks one
 * question by POST; its answer is sent as JSON, or as a 503 when it is false. Planned failures are
 * counted down as they are used, so a test can make a step fail and then recover.
 */
import type { TestAnswers } from '../../src/device/ads/testNetwork/answers';
import { type Call, json, type Route, text } from '../http/route';
import { samplePicture } from '../media/samples';
import { type AdStep, confirmWatchedAd, CREDITS_PER_AD, type TestAds } from '../world/credits/ads';
import { findByUsername } from '../world/members';

const samples = [
  { scene: 'beach', title: 'Saltmarrow Holidays', line: 'A week by the sea, for two.' },
  { scene: 'mountains', title: 'Pinewick Boots', line: 'Made for the long way up.' },
  { scene: 'balloons', title: 'Updraft Balloon Rides', line: 'See your town from above.' },
] as const;

/**
 * A count of 2 fails twice and then succeeds, as each failure uses one up.
 */
function succeeds({ failures }: TestAds, step: AdStep) {
  if (failures[step] === 0) return true;
  failures[step]--;
  return false;
}

function nextAd({ world, url }: Call) {
  // The samples take turns: the first ad is sample 0 with id 1, and the fourth is sample 0 again
  // with id 4.
  const { scene, ...texts } = samples[world.testAds.served++ % samples.length] ?? samples[0];
  return { ...texts, id: world.testAds.served, pictureUrl: url.origin + samplePicture(scene).path };
}

/**
 * An unknown member gets the same reply, but nothing is confirmed.
 */
function reward({ world, url: { searchParams } }: Call) {
  const member = findByUsername(world, searchParams.get('userId') ?? '');
  if (member) confirmWatchedAd(world, member, Number(searchParams.get('adId')));
  return { type: 'credits', amount: CREDITS_PER_AD };
}

function question<Name extends keyof TestAnswers>(
  name: Name,
  answer: (call: Call, ads: TestAds) => TestAnswers[Name] | false,
): Route {
  // An empty object still counts as an answer, which `display` relies on. A failed `load` is no
  // 503 either: it answers with `ad: null`.
  return {
    method: 'POST',
    path: `/ads/${name}`,
    answer(call) {
      const given = answer(call, call.world.testAds);
      return given ? json(given) : text('The ad network is out of order.', 503);
    },
  };
}

export const adNetworkRoutes = [
  question('start', (_, ads) => succeeds(ads, 'start') && { started: true }),
  // The app does the waiting, so that a test can jump it.
  question('load', (call, ads) => ({ takes: ads.loadTime, ad: succeeds(ads, 'load') ? nextAd(call) : null })),
  question('display', (_, ads) => succeeds(ads, 'display') && {}),
  question('reward', reward),
  question(
    'consent',
    (_, { consentForm }) => consentForm !== 'unreachable' && { required: consentForm === 'required' },
  ),
];
