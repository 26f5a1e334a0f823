import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import Cog6ToothIcon from 'react-native-heroicons/outline/Cog6ToothIcon';
import LightBulbIcon from 'react-native-heroicons/outline/LightBulbIcon';
import XMarkIcon from 'react-native-heroicons/outline/XMarkIcon';
import Animated, { SlideInRight, SlideOutRight } from 'react-native-reanimated';
import { ANALYZE_PROFILE_IMAGE } from '@/api/ai';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { audioPopup } from '@/core/sounds';
import { useUiStore } from '@/core/stores/useUiStore';
import { Ground, useReadable } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { hapticImpactLight } from '@/device/system/haptics';
import { aiModeString } from '@/model/labels';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { Row } from '@/ui/layout/Row';
import { Avatar } from '@/ui/pictures/Avatar';
import { StyledText } from '@/ui/text/StyledText';

type Props = { imageUrl?: string | null; blurhash: string };

function popUp() {
  hapticImpactLight();
  audioPopup();
}

function handleSettings() {
  Keyboard.dismiss();
  popUp();
  openModal('AiPhotoCoachModal');
}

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
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  const { answer, analyzing, handleAssist, clear } = useAnalysis();
  return (
    <Ground color={paperBg}>
      {' '}
      <Animated.View
        entering={SlideInRight.delay(1000)}
        exiting={SlideOutRight}
        style={[styles.atEdge, styles.tab, { backgroundColor: paperBg }]}
      >
        <Touchable aria-label={t('Settings')} hitSlop={6} onPress={handleSettings} style={styles.cog}>
          {analyzing ? (
            <Spinner size="small" color={colors.orange} />
          ) : (
            <Cog6ToothIcon size={24} color={colors.gray} />
          )}
        </Touchable>
        <Touchable onPress={handleAssist} style={styles.title}>
          <Row wrap="nowrap" colGap={3}>
            <LightBulbIcon size={18} color={colors.orange} />
            <StyledText weight={700} color={colors.pink} style={styles.yielding}>
              {t('AI photo coach')}
            </StyledText>
          </Row>
          <StyledText size={14}>{t('Press to analyze')}</StyledText>
        </Touchable>
        <Avatar
          size={42}
          imageUrl={imageUrl}
          blurhash={blurhash}
          defaultAsset="profile.png"
          borderWidth={4}
          borderGradient={colors.gradientLogo}
        />
      </Animated.View>
      <Ground color={colors.darkPurple}>{answer ? <Answer text={answer} onClose={clear} /> : null}</Ground>
    </Ground>
  );
}

function Answer({ text, onClose }: { text: string; onClose: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const crossColor = useReadable(colors.white);
  const mode = useUiStore('aiPhotoCoachMode');
  return (
    <Animated.View
      entering={SlideInRight}
      exiting={SlideOutRight}
      style={[styles.atEdge, styles.answer, { backgroundColor: colors.darkPurple }]}
    >
      <Row wrap="nowrap" alignItems="flex-start" justifyContent="space-between">
        <View style={styles.heading}>
          <StyledText role="heading" weight={700}>{`${t('AI about your profile image')}:`}</StyledText>
          <StyledText size={14}>{`${t('AI mode')}: ${aiModeString(mode, t)}`}</StyledText>
        </View>
        <Touchable aria-label={t('Close')} onPress={onClose} style={styles.cross}>
          <XMarkIcon size={24} color={crossColor} />
        </Touchable>
      </Row>
      <ScrollView>
        <StyledText role="status">{text}</StyledText>
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  atEdge: { position: 'absolute', right: 0, borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  tab: {
    top: 100,
    minWidth: 200,
    maxWidth: 280,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
  },
  cog: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: 160 },
  yielding: { flexShrink: 1 },
  answer: { top: 170, maxWidth: 320, maxHeight: '60%', gap: 10, padding: 14 },
  heading: { width: 240 },
  cross: { padding: 10, margin: -10, borderRadius: 22 },
});
