import { StyleSheet } from 'react-native';
import AdjustmentsHorizontalIcon from 'react-native-heroicons/outline/AdjustmentsHorizontalIcon';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

/** Under an empty list of people: the filter may be why. */
export function FilterAlert({ activeFilters }: { activeFilters: number }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const beforeIcon = [
    t('You have'),
    activeFilters,
    t('active filters set.'),
    t(
      'This will filter your search and matching. If you do not find what you are looking for, try to remove some filters.',
    ),
    t('To remove filters press on the'),
  ];
  return (
    <Paper backgroundColor={colors.darkPurple}>
      <StyledText color={colors.darkPurpleText}>
        {beforeIcon.join(' ')}{' '}
        <Touchable
          aria-label={t('Filter')}
          hitSlop={12}
          onPress={() => navigate('FilterScreen')}
          style={styles.icon}
        >
          <ReadableIcon Icon={AdjustmentsHorizontalIcon} size={20} color={colors.primary} />
        </Touchable>{' '}
        {t('icon in the header nav bar.')}
      </StyledText>
    </Paper>
  );
}

// Lower than its glyph, which so hangs below the baseline and doesn't spread the lines.
const styles = StyleSheet.create({ icon: { width: 20, height: 15 } });
