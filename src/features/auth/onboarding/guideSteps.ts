import type { TextKey } from '@/model/translate';
type Row = { title: TextKey; percent: number; untranslated?: boolean };

const rows = {
  OnboardingWelcome: { title: 'Welcome', percent: 15 },
  OnboardingNotifications: { title: 'Notifications', percent: 20 },
  OnboardingVideos: { title: 'Videos', percent: 30 },
  OnboardingMatching: { title: 'Matching', percent: 45 },
  OnboardingLikeStreak: { title: 'Like streak', percent: 60 },
  OnboardingSnapFlirt: { title: 'Snap Flirt', percent: 80, untranslated: true },
  OnboardingLetsGo: { title: "Let's go!", percent: 100 },
} satisfies Record<string, Row>;

export type GuideStep = keyof typeof rows;

/** The routes of the guide's own stack, in their order. */
export const guideSteps: Record<GuideStep, Row> = rows;

declare module '@/core/navigation/routes' {
  interface Routes extends Record<GuideStep, undefined> {
    OnboardingStackScreen: { screen: GuideStep };
  }
}
