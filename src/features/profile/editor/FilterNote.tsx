import { useQuery } from '@apollo/client/react';
import AdjustmentsHorizontalIcon from 'react-native-heroicons/outline/AdjustmentsHorizontalIcon';
import { ME_FILTER } from '@/api/main/me';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { Row } from '@/ui/layout/Row';
import { GlyphButton, Hint } from './Group';

/** Says that the people filter's genders count instead, while it has any. */
export function FilterNote() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { data } = useQuery(ME_FILTER);
  if (!data?.meFilter?.genders?.length) return null;
  return (
    <Row wrap="nowrap" justifyContent="space-between" colGap={12}>
      <Hint text="Your current filter settings will override this." />
      <GlyphButton
        Icon={AdjustmentsHorizontalIcon}
        label={t('Filter')}
        color={colors.blue}
        onPress={() => navigate('FilterScreen')}
      />
    </Row>
  );
}
