import { StyleSheet } from 'react-native';
import AdjustmentsHorizontalIcon from 'react-native-heroicons/outline/AdjustmentsHorizontalIcon';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { countOf } from '@/model/counts';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

const openFilter = () => navigate('FilterScreen');

type Props = {
  activeFilters: number;
  /** Where no header has the filter's icon, a button leads there. */
  withButton?: boolean;
};

/** Under an empty list of people: the filter may be why. */
export function FilterAlert({ activeFilters, withButton }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const notice = [
    t('You have'),
    countOf(activeFilters, 'active filters set.', t),
    t(
      'This will filter your search and matching. If you do not find what you are looking for, try to remove some filters.',
    ),
  ].join(' ');

  if (withButton) {
    return (
      <Paper backgroundColor={colors.darkPurple} padding={16} rowGap={12}>
        <StyledText align="center" color={colors.darkPurpleText}>
          {notice}
        </StyledText>
        <Button kind="primary" title={t('Change your filters')} onPress={openFilter} />
      </Paper>
    );
  }
  return (
    <Paper backgroundColor={colors.darkPurple}>
      <StyledText color={colors.darkPurpleText}>
        {notice} {t('To remove filters press on the')}{' '}
        <Touchable aria-label={t('Filter')} hitSlop={12} onPress={openFilter} style={styles.icon}>
          <ReadableIcon Icon={AdjustmentsHorizontalIcon} size={20} color={colors.primary} />
        </Touchable>{' '}
        {t('icon in the header nav bar.')}
      </StyledText>
    </Paper>
  );
}

// Lower than its glyph, which so hangs below the baseline and doesn't spread the lines.
const styles = StyleSheet.create({ icon: { width: 20, height: 15 } });
