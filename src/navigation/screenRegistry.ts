import type { ComponentType } from 'react';
import type { Area } from '@/core/navigation/areas';
import { onDemand } from '@/core/navigation/onDemand';
import type { Routes } from '@/core/navigation/routes';
import type { areaRoutes } from './stacks/areaRoutes';
import type { loginRoutes } from './stacks/loginRoutes';
import type { rootRoutes } from './stacks/rootRoutes';

type Screen<Params> = ComponentType<[Params] extends [undefined] ? object : NonNullable<Params>> & {
  preload: () => Promise<void>;
};
type InAnArea = { [Name in Area]: keyof (typeof areaRoutes)[Name] }[Area];
type InAStack = keyof typeof rootRoutes | keyof typeof loginRoutes | InAnArea;
type Registry = {
  [Name in keyof Routes]: Name extends InAStack ? Screen<Routes[Name]> : 'needs a row in a stack';
};

/** One row a screen. Its header and title stand in the table of its stack. */
const screenRegistry: Registry = {
  Login: onDemand(async () => (await import('@/features/auth/login/LoginScreen')).LoginScreen),
  Menu: onDemand(async () => (await import('@/features/settings/menu/MenuScreen')).MenuScreen),
  Settings: onDemand(async () => (await import('@/features/settings/SettingsScreen')).SettingsScreen),
  PhotosScreen: onDemand(async () => (await import('@/features/media/photos/PhotosScreen')).PhotosScreen),
  PhotoUploadScreen: onDemand(
    async () => (await import('@/features/media/filters/PhotoUploadScreen')).PhotoUploadScreen,
  ),
  PromoCodeScreen: onDemand(
    async () => (await import('@/features/engagement/PromoCodeScreen')).PromoCodeScreen,
  ),
  UISettings: onDemand(async () => (await import('@/features/settings/UISettings')).UISettings),
  SignupInterestedInScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupInterestedInScreen')).SignupInterestedInScreen,
  ),
  SignupLocationScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupLocationScreen')).SignupLocationScreen,
  ),
  SignupAuthScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupAuthScreen')).SignupAuthScreen,
  ),
  SignupBasicScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupBasicScreen')).SignupBasicScreen,
  ),
  SignupSuccessScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupSuccessScreen')).SignupSuccessScreen,
  ),
  SignupEmailScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupEmailScreen')).SignupEmailScreen,
  ),
  SignupInviteScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupInviteScreen')).SignupInviteScreen,
  ),
  SignupProfileScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupProfileScreen')).SignupProfileScreen,
  ),
  SignupBodyScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupBodyScreen')).SignupBodyScreen,
  ),
  SignupHereToScreen: onDemand(
    async () => (await import('@/features/auth/signup/questions/questionScreens')).SignupHereToScreen,
  ),
  SignupInterestsScreen: onDemand(
    async () => (await import('@/features/auth/signup/questions/questionScreens')).SignupInterestsScreen,
  ),
  SignupAlcoholScreen: onDemand(
    async () => (await import('@/features/auth/signup/questions/questionScreens')).SignupAlcoholScreen,
  ),
  SignupSmokingScreen: onDemand(
    async () => (await import('@/features/auth/signup/questions/questionScreens')).SignupSmokingScreen,
  ),
  SignupKidsScreen: onDemand(
    async () => (await import('@/features/auth/signup/questions/questionScreens')).SignupKidsScreen,
  ),
  SignupReligionScreen: onDemand(
    async () => (await import('@/features/auth/signup/questions/questionScreens')).SignupReligionScreen,
  ),
  SignupEtnicityScreen: onDemand(
    async () => (await import('@/features/auth/signup/questions/questionScreens')).SignupEtnicityScreen,
  ),
  SignupRelationScreen: onDemand(
    async () => (await import('@/features/auth/signup/questions/questionScreens')).SignupRelationScreen,
  ),
  SignupPhotosScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupPhotosScreen')).SignupPhotosScreen,
  ),
  SignupGenderScreen: onDemand(
    async () => (await import('@/features/auth/signup/SignupGenderScreen')).SignupGenderScreen,
  ),
  WebScreen: onDemand(async () => (await import('./WebScreen')).WebScreen),
};

// `navigate` has checked that the parameters fit the name.
export const screenOf = (name: string) =>
  (screenRegistry as Record<string, unknown>)[name] as Screen<undefined> | undefined;
