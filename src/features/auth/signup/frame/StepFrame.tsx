import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onBack } from '@/device/system/back';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { useKeyboardHeight } from '@/ui/layout/systemRoom';
import { useIsLow } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';
import { type ContinueProps, SignupContinue } from './SignupContinue';
import { type ProgressProps, SignupProgressBar } from './SignupProgressBar';

const SIGNUP_HEADER_LABEL_SIZE = 28;
const SIGNUP_FIELD_LABEL_SIZE = 20;
/** Here a step moves closer together, so that its answers stay above the bar. */
const LOW_SCREEN = { headingSize: 22, gap: 12 };

type Props = Pick<ScrollViewProps, 'refreshControl'> & {
  progress?: ProgressProps;
  heading: string;
  /** The heading is smaller on a low screen. */
  compact?: boolean;
  question?: string;
  /** The system's back action does nothing here. */
  ignoresBack?: boolean;
  bar?: ContinueProps;
  children?: ReactNode;
};

/** What all steps share: progress, heading and question over their own controls, and the bar at the foot. */
export function StepFrame({
  progress,
  heading,
  compact,
  question,
  ignoresBack,
  bar,
  refreshControl,
  children,
}: Props) {
  const navigation = useNavigation();
  const low = useIsLow();
  const keyboard = useKeyboardHeight();
  const { top, bottom } = useSafeAreaInsets();

  useEffect(
    () => (ignoresBack ? onBack(() => navigation.isFocused()) : undefined),
    [ignoresBack, navigation],
  );

  return (
    <ScreenWrapper
      padding={0}
      paddingTop={low ? top + LOW_SCREEN.gap : 60}
      paddingBottom={Math.max(keyboard, bottom)}
    >
      <View style={styles.column}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          refreshControl={refreshControl}
          contentContainerStyle={[styles.content, low && { gap: LOW_SCREEN.gap }]}
        >
          {progress && <SignupProgressBar {...progress} />}
          <StyledText
            role="heading"
            size={compact && low ? LOW_SCREEN.headingSize : SIGNUP_HEADER_LABEL_SIZE}
            weight={900}
          >
            {heading}
          </StyledText>
          {question ? <Question>{question}</Question> : null}
          {children}
        </ScrollView>
        {/* The bar leaves its room to the fields while a phone's keyboard is up. */}
        {bar && keyboard === 0 && <SignupContinue {...bar} gap={low ? LOW_SCREEN.gap : 20} />}
      </View>
    </ScreenWrapper>
  );
}

export function Question({ children, size = SIGNUP_FIELD_LABEL_SIZE }: { children: string; size?: number }) {
  return (
    <StyledText size={size} weight={600}>
      {children}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, overflow: 'hidden' },
  content: { gap: 20, paddingHorizontal: 20, paddingBottom: 20 },
});
