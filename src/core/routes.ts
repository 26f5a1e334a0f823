import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import { appLogger } from '@/device/log';
import type { ParamsArgument } from './dialogs';
import { isBuilt, type UnbuiltRoutes } from './unbuilt';

/**
 * Every screen's route name with its parameters, which reach it as its props. Its own file adds it:
 * `declare module '@/core/routes' { interface Routes { PromoCodeScreen: Props } }`, `undefined` for none.
 */
export interface Routes {}

type AllRoutes = Routes & UnbuiltRoutes;
export type RouteName = keyof AllRoutes;

export const navigationRef = createNavigationContainerRef();

export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<AllRoutes[Name]>) {
  if (!isBuilt(name)) return appLogger.debug(`The screen ${name} is not built yet`);
  navigationRef.dispatch(CommonActions.navigate(name, params));
}

export function goBack() {
  if (navigationRef.canGoBack()) navigationRef.goBack();
}
