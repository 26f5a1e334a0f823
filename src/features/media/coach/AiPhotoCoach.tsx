import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ANALYZE_PROFILE_IMAGE } from '@/api/ai';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { Avatar } from '@/ui/pictures/Avatar';
import { CoachAnswer, CoachTab, popUp } from './coachPanels';

type Props = { imageUrl?: string | null; blurhash: string };

function useAnalysis() {
  const client = useApolloClient();
  const isMounted = useIsMounted();
  const [attempt, analyzing] = useOneAtATime();
  const [answer, setAnswer] = useState<string>();

  function analyze() {
    setAnswer(undefined);
    const variables = { mode: useUiStore.getState().aiPhotoCoachMode };
    return client.query({ query: ANALYZE_PROFILE_IMAGE, variables, fetchPolicy: 'no-cache' }).then(
      ({ data }) => {
        if (isMounted()) popUp();
        setAnswer(data?.analyzeProfileImage);
      },
      (error) => {
        appLogger.error('analyzeProfileImage', error);
        if (isMounted()) showToast('Error getting AI response', 'error');
      },
    );
  }
  return { answer, analyzing, handleAssist: () => attempt(analyze), clear: () => setAnswer(undefined) };
}

/** A tab at the screen's right edge that has the profile photo commented on. */
export function AiPhotoCoach({ imageUrl, blurhash }: Props) {
  const { colors } = useTheme();
  const mode = useUiStore('aiPhotoCoachMode');
  const { answer, analyzing, handleAssist, clear } = useAnalysis();
  return (
    <>
      <CoachTab
        title="AI photo coach"
        settings="AiPhotoCoachModal"
        busy={analyzing}
        delay={1000}
        onPress={handleAssist}
        style={styles.tab}
      >
        <Avatar
          size={42}
          imageUrl={imageUrl}
          blurhash={blurhash}
          defaultAsset="profile.png"
          borderWidth={4}
          borderGradient={colors.gradientLogo}
        />
      </CoachTab>
      {answer ? (
        <CoachAnswer
          title="AI about your profile image"
          mode={mode}
          text={answer}
          ground={colors.darkPurple}
          onClose={clear}
          style={styles.answer}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ tab: { top: 100 }, answer: { top: 170, maxHeight: '60%' } });
