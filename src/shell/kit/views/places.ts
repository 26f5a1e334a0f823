import type { Area } from '@/core/navigation/areas';
import { guideSteps } from '@/features/auth/onboarding/guideSteps';
import { dialogRegistry } from '@/navigation/dialogRegistry';
import { screenOf } from '@/navigation/screenRegistry';
import { areaRoutes } from '@/navigation/stacks/areaRoutes';
import { loginRoutes } from '@/navigation/stacks/loginRoutes';
import { rootRoutes } from '@/navigation/stacks/rootRoutes';

/** A view's name, and where it is drawn: in one of the stacks, or among the dialogs. */
export type Place = { name: string; within: 'root' | Area | 'guide' | 'login' | 'dialogs' };

const builtScreens = (within: Place['within'], table: object) =>
  Object.keys(table).map((name): Place => ({ name, within }));

export const places = {
  screens: builtScreens('root', rootRoutes),
  areas: (Object.keys(areaRoutes) as Area[]).flatMap((area) => builtScreens(area, areaRoutes[area])),
  guide: builtScreens('guide', guideSteps),
  login: builtScreens('login', loginRoutes),
  dialogs: Object.keys(dialogRegistry).map((name): Place => ({ name, within: 'dialogs' })),
};

/** A route that several stacks have opens in the first. */
export const placeOf = (name: string) =>
  Object.values(places)
    .flat()
    .find((place) => place.name === name);

export const viewAt = ({ name, within }: Place) =>
  within === 'dialogs' ? dialogRegistry[name]?.view : screenOf(name);
