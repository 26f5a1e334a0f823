import { CommonActions, createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import type { ParamsArgument } from './dialogs';

/**
 * Every screen's route name with its parameters, which reach it as its props. Its own file adds it:
 * `declare module '@/core/navigation/routes' { interface Routes { PromoCodeScreen: Props } }`, `undefined` for none.
 */
export interface Routes {}

export type RouteName = keyof Routes;

export const navigationRef = createNavigationContainerRef<ParamListBase>();

function open(name: RouteName, params: object | undefined, pop: boolean) {
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop }));
}

/** Opens a screen above the one shown. A screen of the menu area is reached from outside by `openArea`. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Routes[Name]>) {
  open(name, params, false);
}

/** Returns to the screen of that name, closing all above it; where the stack holds none, opens it. */
export function goBackTo<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Routes[Name]>) {
  open(name, params, true);
}

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

export function goBack() {
  if (canGoBack()) navigationRef.goBack();
}

/** Where an entry of a table leads. */
export type Way = () => void;

export function wayTo<Name extends RouteName>(name: Name, ...params: ParamsArgument<Routes[Name]>): Way {
  return () => navigate(name, ...params);
}
