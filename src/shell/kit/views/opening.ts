import type { InitialState } from '@react-navigation/native';
import { readToken } from '@/core/client/session';
import { type Area, areasRoute, drawnAreas } from '@/core/navigation/areas';
import { currentNavigationType } from '@/core/navigation/useNavigationType';
import { storesRestored } from '@/core/stores/storedDocuments';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { screenOf } from '@/navigation/screenRegistry';
import { RootStackScreen } from '@/navigation/start';
import { type Place, viewAt } from './places';
import type { Texts } from './sampleKit';
import { sampleParams } from './sampleParams';

type Route = { name: string; params?: object };

/** The screens that the app starts with, and a dialog above them. */
export type Opening = { state?: InitialState; dialog?: Route };

const stackOf = (first: string, top?: Route) => ({
  routes: top?.name === first ? [top] : [{ name: first }, ...(top ? [top] : [])],
});

function areasShowing(area: Area, top?: Route) {
  const drawn = () => drawnAreas(currentNavigationType()).find((row) => row.area === area);
  // The drawer holds an area more than the tabs do.
  if (!drawn()) useUiStore.getState().setNavigationType('drawer');
  const shown = drawn();
  return {
    name: areasRoute[currentNavigationType()],
    state: shown && { routes: [{ name: shown.route, state: stackOf(shown.screen, top) }] },
  };
}

const guideShowing = ({ name }: Route) => ({ name: 'OnboardingStackScreen', params: { screen: name } });

/** Beneath screens and dialogs lies the menu, which plays nothing and opens nothing by itself. */
function openingOf({ within }: Place, route: Route, signedIn: boolean): Opening {
  if (within === 'login') return { state: stackOf('Login', route) };
  if (within === 'root') return { state: { routes: [areasShowing('menu'), route] } };
  if (within === 'guide') return { state: { routes: [areasShowing('menu'), guideShowing(route)] } };
  if (within !== 'dialogs') return { state: { routes: [areasShowing(within, route)] } };
  return { state: signedIn ? { routes: [areasShowing('menu')] } : undefined, dialog: route };
}

/** Fetches a view's sample and its code, so that the app's first drawing shows it. */
export async function prepareOpening(place: Place, texts: Texts = {}) {
  await storesRestored;
  const hasToken = Boolean(await readToken());
  if (!hasToken && place.within !== 'login' && place.within !== 'dialogs') throw new Error('Sign in first.');

  const params = await sampleParams(place.name, texts);
  const signedIn = hasToken && place.within !== 'login';
  const beneath = signedIn ? [RootStackScreen, screenOf('Menu')] : [screenOf('Login')];
  if (place.within === 'guide') beneath.push(screenOf('OnboardingStackScreen'));
  await Promise.all([...beneath, viewAt(place)].map((view) => view?.preload?.()));

  // The login stack is shown as during a sign-up: with a token, but not yet as a member.
  useAuthStore.getState().setAuthenticated(signedIn);
  return openingOf(place, { name: place.name, params }, signedIn);
}
