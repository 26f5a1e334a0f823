import { StyleSheet, View } from 'react-native';
import ChevronRightIcon from 'react-native-heroicons/outline/ChevronRightIcon';
import CurrencyDollarIcon from 'react-native-heroicons/outline/CurrencyDollarIcon';
import type { Achievement } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { translateIfKnown } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Tick } from '@/ui/icons/Tick';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  achievement: Achievement;
  /** Some claim is running, of whichever row. */
  claiming: boolean;
  onPress: () => void;
  onClaim: () => void;
};

export function AchievementRow({ achievement, claiming, onPress, onClaim }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { title, text, rewardCredits, completed, rewardClaimedDate } = achievement;
  const claimed = completed && Boolean(rewardClaimedDate);
  const claimable = completed && !claimed;
  return (
    <Paper padding={0} alignItems="stretch" style={styles.card}>
      <Touchable onPress={onPress} style={styles.way}>
        <Tick on={completed === true} size={24} />
        <View style={styles.texts}>
          <StyledText size={18} weight={600}>
            {translateIfKnown(t, title)}
          </StyledText>
          <StyledText color={colors.gray}>{translateIfKnown(t, text)}</StyledText>
          <StyledText weight={600} color={claimed ? colors.gray : colors.orange}>
            {claimed
              ? `${rewardCredits} ${t('credits')} ${t('claimed')}`
              : `+${rewardCredits} ${t('credits')}`}
          </StyledText>
        </View>
        {!claimable && (
          <ReadableIcon Icon={ChevronRightIcon} size={24} color={completed ? colors.gray : colors.purple} />
        )}
      </Touchable>
      {claimable && <Collect claiming={claiming} onClaim={onClaim} />}
    </Paper>
  );
}

function Collect({ claiming, onClaim }: Pick<Props, 'claiming' | 'onClaim'>) {
  const { t } = useLocale();
  const { green } = useTheme().colors;
  if (claiming) {
    return (
      <View style={styles.collect}>
        <Spinner size="small" />
      </View>
    );
  }
  return (
    <Touchable onPress={onClaim} style={styles.collect}>
      <ReadableIcon Icon={CurrencyDollarIcon} size={24} color={green} />
      <StyledText size={14} weight={600} color={green}>
        {t('Collect')}
      </StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  way: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  texts: { flex: 1, gap: 3 },
  collect: { minWidth: 76, paddingRight: 8, alignItems: 'center', justifyContent: 'center', gap: 2 },
});
