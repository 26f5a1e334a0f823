import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { areasRoute } from '@/core/areas';
import { useTheme } from '@/core/theme/useTheme';
import { useLocale } from '@/core/useLocale';
import { useNavigationType } from '@/core/useNavigationType';
import { AreaStack } from './AreaStack';
import { getDefaultScreenOptions } from './headerOptions';
import { rootRoutes } from './rootRoutes';
import { Stack, stackScreens } from './Stack';

const modal: NativeStackNavigationOptions = {
  presentation: 'containedModal',
  contentStyle: { backgroundColor: '#000000' },
};

export function RootStackScreen() {
  const theme = useTheme();
  const { t } = useLocale();
  const type = useNavigationType();
  return (
    <Stack.Navigator screenOptions={getDefaultScreenOptions(theme)}>
      <Stack.Screen name={areasRoute[type]} options={{ headerShown: false }}>
        {() => <AreaStack area="menu" />}
      </Stack.Screen>
      <Stack.Group screenOptions={modal}>{stackScreens(rootRoutes, t)}</Stack.Group>
    </Stack.Navigator>
  );
}
