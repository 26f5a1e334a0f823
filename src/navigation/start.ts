import type { InitialState } from '@react-navigation/native';
import { appClient } from '@/core/client/useGQLClient';
import { areasRoute } from '@/core/navigation/areas';
import { onDemand } from '@/core/navigation/onDemand';
import { currentNavigationType } from '@/core/navigation/useNavigationType';
import { storesRestored } from '@/core/stores/storedDocuments';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { currentAddress } from '@/device/links/links';
import { askForReelsAhead } from '@/features/reels/home/askForReelsAhead';
import { areaAt } from './address';
import { initialLink, routeOfLink } from './deepLinks';
import { screenOf } from './screenRegistry';

/** With the tabs and the drawer, none of which a signed-out start needs. */
export const RootStackScreen = onDemand(
  async () => (await import('./stacks/RootStackScreen')).RootStackScreen,
);

/** The screen that a link opens now: none for somebody signed out, and nothing is kept for later. */
export function linkedScreen(url: string | null) {
  return url && useAuthStore.getState().authenticated ? routeOfLink(url) : undefined;
}

/** The areas, and above them the screen of the link that started the app. */
export function startState(): InitialState | undefined {
  const type = currentNavigationType();
  const area = areaAt(currentAddress(), type);
  if (!area || !useAuthStore.getState().authenticated) return;

  const link = linkedScreen(initialLink());
  const areas = { name: areasRoute[type], state: { routes: [{ name: area.route }] } };
  return { routes: link ? [areas, link] : [areas] };
}

/** Asks for all the code of the first view at once; drawing it would ask for one piece after the other. */
export async function loadFirstView() {
  if (!useAuthStore.getState().authenticated) return screenOf('Login')?.preload();

  const names = [
    areaAt(currentAddress(), currentNavigationType())?.screen,
    linkedScreen(initialLink())?.name,
  ];
  await Promise.all([RootStackScreen.preload(), ...names.map((name) => name && screenOf(name)?.preload())]);
}

function askForFirstAnswer() {
  const area = areaAt(currentAddress(), currentNavigationType());
  if (useAuthStore.getState().authenticated && area?.screen === 'ReelsHome') askForReelsAhead(appClient());
}

/** Doesn't wait for the first drawing: only for the stores, which decide what comes first. */
export const loadFirstViewEarly = () =>
  void storesRestored.then(() => {
    askForFirstAnswer();
    return loadFirstView();
  });
