import type { ReactNode } from 'react';
import { Keyboard, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Cog6ToothIcon from 'react-native-heroicons/outline/Cog6ToothIcon';
import LightBulbIcon from 'react-native-heroicons/outline/LightBulbIcon';
import XMarkIcon from 'react-native-heroicons/outline/XMarkIcon';
import Animated, { SlideInRight, SlideOutRight } from 'react-native-reanimated';
import type { Ai_Mode } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { audioPopup } from '@/core/sounds';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { aiModeString } from '@/model/member/labels';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

// Both panels cling to the right edge, at the height that their `style` gives.

export function popUp() {
  hapticImpactLight();
  audioPopup();
}

type TabProps = {
  title: TextKey;
  settings: 'AiPhotoCoachModal' | 'AiChatCoachModal';
  busy: boolean;
  /** Milliseconds before it slides in. */
  delay?: number;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function CoachTab({ title, settings, busy, delay = 0, onPress, style, children }: TabProps) {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();

  function openSettings() {
    Keyboard.dismiss();
    popUp();
    openModal(settings);
  }

  return (
    <Animated.View
      entering={SlideInRight.delay(delay)}
      exiting={SlideOutRight}
      style={[styles.atEdge, styles.tab, { backgroundColor: paperBg }, style]}
    >
      <Ground color={paperBg}>
        <Touchable aria-label={t('Settings')} hitSlop={6} onPress={openSettings} style={styles.cog}>
          {busy ? (
            <Spinner size="small" color={colors.orange} />
          ) : (
            <ReadableIcon Icon={Cog6ToothIcon} size={24} color={colors.gray} />
          )}
        </Touchable>
        <Touchable onPress={onPress} style={styles.title}>
          <Row wrap="nowrap" colGap={3}>
            <ReadableIcon Icon={LightBulbIcon} size={18} color={colors.orange} />
            <StyledText weight={700} color={colors.pink} style={styles.yielding}>
              {t(title)}
            </StyledText>
          </Row>
          <StyledText size={14}>{t('Press to analyze')}</StyledText>
        </Touchable>
        {children}
      </Ground>
    </Animated.View>
  );
}

type HeadProps = {
  title: TextKey;
  mode: Ai_Mode;
  /** `aside` is for the mode and the cross. */
  inks?: { title: string; aside: string };
  onClose: () => void;
};
type AnswerProps = HeadProps & { text: string; ground: string; style: StyleProp<ViewStyle> };

export function CoachAnswer({ text, ground, style, ...head }: AnswerProps) {
  return (
    <Animated.View
      entering={SlideInRight}
      exiting={SlideOutRight}
      style={[styles.atEdge, styles.answer, { backgroundColor: ground }, style]}
    >
      <Ground color={ground}>
        <AnswerHead {...head} />
        <ScrollView>
          <StyledText role="status">{text}</StyledText>
        </ScrollView>
      </Ground>
    </Animated.View>
  );
}

function AnswerHead({ title, mode, inks, onClose }: HeadProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row wrap="nowrap" alignItems="flex-start" justifyContent="space-between">
      <View style={styles.heading}>
        <StyledText role="heading" weight={700} color={inks?.title}>{`${t(title)}:`}</StyledText>
        <StyledText size={14} color={inks?.aside}>{`${t('AI mode')}: ${aiModeString(mode, t)}`}</StyledText>
      </View>
      <Touchable aria-label={t('Close')} onPress={onClose} style={styles.cross}>
        <ReadableIcon Icon={XMarkIcon} size={24} color={inks?.aside ?? colors.white} />
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  atEdge: {
    position: 'absolute',
    right: 0,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    boxShadow: '0 1px 6px rgba(0,0,0,0.25)',
  },
  tab: { minWidth: 200, maxWidth: 280, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  cog: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: 160 },
  yielding: { flexShrink: 1 },
  answer: { maxWidth: 320, gap: 10, padding: 14 },
  heading: { width: 240 },
  cross: { padding: 10, margin: -10, borderRadius: 22 },
});
