import { useLocale } from '@/core/language/useLocale';
import type { Area } from '@/core/navigation/areas';
import { useTheme } from '@/core/theme/useTheme';
import { areaRoutes } from './areaRoutes';
import { getDefaultScreenOptions } from './headerOptions';
import { Stack, stackScreens } from './Stack';

export function AreaStack({ area }: { area: Area }) {
  const theme = useTheme();
  const { t } = useLocale();
  return (
    <Stack.Navigator screenOptions={getDefaultScreenOptions(theme)}>
      {stackScreens(areaRoutes[area], t)}
    </Stack.Navigator>
  );
}
