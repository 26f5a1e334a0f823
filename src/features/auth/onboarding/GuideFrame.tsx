import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocale } from '@/core/language/useLocale';
import { type ContinueProps, SignupContinue } from '@/features/auth/signup/frame/SignupContinue';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { StyledText, type StyledTextProps } from '@/ui/text/StyledText';
import { ProgressBar } from '@/ui/widgets/ProgressBar';
import { type GuideStep, guideSteps } from './guideSteps';

export type Bar = Pick<ContinueProps, 'continueText' | 'onPress' | 'skip'>;

type Props = {
  step: GuideStep;
  title: string;
  titleColor?: string;
  bar: Bar;
  children: ReactNode;
};

/** What all steps share: progress and title over their own content, and the bar at the foot. */
export function GuideFrame({ step, title, titleColor, bar, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScreenWrapper padding={0} paddingTop={0} paddingBottom={bottom} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <OnboardingProgress percent={guideSteps[step].percent} />
        <StyledText role="heading" size={28} weight={900} color={titleColor}>
          {title}
        </StyledText>
        {children}
      </ScrollView>
      <OnboardingContinue key={bar.continueText} {...bar} />
    </ScreenWrapper>
  );
}

/** A paragraph of a step. */
export const Line = (props: StyledTextProps) => <StyledText size={18} {...props} />;

function OnboardingProgress({ percent }: { percent: number }) {
  const { t } = useLocale();
  return <ProgressBar percent={percent} aria-label={t('Onboarding guide')} style={styles.progress} />;
}

function OnboardingContinue(bar: Bar) {
  const { t } = useLocale();
  return <SignupContinue {...bar} enabled skipText={t('Skip for now')} gap={20} />;
}

const styles = StyleSheet.create({
  // The bar slides in from beyond the foot.
  screen: { overflow: 'hidden' },
  content: { gap: 20, padding: 20, paddingTop: 10 },
  progress: { marginHorizontal: 10 },
});
