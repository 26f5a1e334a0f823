import type { RouteTable } from './routeTable';

/** The screens while nobody is signed in; the first one opens. */
export const loginRoutes = {
  Login: { header: 'hidden' },
  WebScreen: { header: 'title', modal: true },
  PhotoUploadScreen: { header: 'leftTitle', title: 'Upload Photo', modal: true },
  SignupEmailScreen: { header: 'hidden' },
  SignupBasicScreen: { header: 'hidden' },
  SignupGenderScreen: { header: 'hidden' },
  SignupHereToScreen: { header: 'hidden' },
  SignupInterestedInScreen: { header: 'hidden' },
  SignupBodyScreen: { header: 'hidden' },
  SignupInterestsScreen: { header: 'hidden' },
  SignupAlcoholScreen: { header: 'hidden' },
  SignupSmokingScreen: { header: 'hidden' },
  SignupKidsScreen: { header: 'hidden' },
  SignupReligionScreen: { header: 'hidden' },
  SignupRelationScreen: { header: 'hidden' },
  SignupLocationScreen: { header: 'hidden' },
  SignupPhotosScreen: { header: 'hidden' },
  SignupSuccessScreen: { header: 'hidden' },
  SignupEtnicityScreen: { header: 'hidden' },
  SignupInviteScreen: { header: 'hidden' },
  SignupProfileScreen: { header: 'hidden' },
  SignupAuthScreen: { header: 'hidden' },
  NotifRequestScreen: { header: 'leftTitle', title: 'Push notifications' },
} satisfies RouteTable;
