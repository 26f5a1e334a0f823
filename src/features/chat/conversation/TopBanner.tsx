import { StyleSheet } from 'react-native';
import ArrowsRightLeftIcon from 'react-native-heroicons/outline/ArrowsRightLeftIcon';
import ChatBubbleLeftRightIcon from 'react-native-heroicons/outline/ChatBubbleLeftRightIcon';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import type { IconComponent } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText, type StyledTextProps } from '@/ui/text/StyledText';

type Props = {
  aiCoach: boolean;
  translating: boolean;
  /** The translation tokens in the member's account. */
  tokens: number;
  /** The same as the last poll has told it, which counts down as messages come. */
  remaining?: number;
};

/** Says that the other side is an AI coach, or that its messages are translated. */
export function TopBanner({ aiCoach, translating, tokens, remaining = tokens }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  if (!aiCoach && !translating) return null;

  const translation =
    tokens < 1 ? (
      <Touchable onPress={() => navigate('TokensScreen')}>
        <Line Icon={ArrowsRightLeftIcon}>{`${t('No translation tokens.')} ${t('Get more.')}`}</Line>
      </Touchable>
    ) : (
      <Line Icon={ArrowsRightLeftIcon}>{`${t('Translation on')}: ${remaining} ${t('remaining')}`}</Line>
    );

  return (
    <Animated.View
      entering={FadeInUp}
      exiting={FadeOutUp}
      style={[styles.strip, { backgroundColor: colors.purple }]}
    >
      <Ground color={colors.purple}>
        {aiCoach ? (
          <Line Icon={ChatBubbleLeftRightIcon} size={15} weight={900}>
            {t('AI Dating Coach')}
          </Line>
        ) : (
          translation
        )}
      </Ground>
    </Animated.View>
  );
}

function Line({ Icon, ...text }: StyledTextProps & { Icon: IconComponent }) {
  const { colors } = useTheme();
  return (
    <Row wrap="nowrap" justifyContent="center" colGap={8} padding={6}>
      <Icon size={18} color={colors.white} />
      <StyledText size={13} weight={600} color={colors.white} style={styles.yielding} {...text} />
    </Row>
  );
}

const styles = StyleSheet.create({
  strip: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  yielding: { flexShrink: 1 },
});
