import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { getDefaultScreenOptions } from './headerOptions';
import { loginRoutes } from './loginRoutes';
import { Stack, stackScreens } from './Stack';

const modal: NativeStackNavigationOptions = {
  presentation: 'containedModal',
  contentStyle: { backgroundColor: '#40404040' },
};

export function LoginStackScreen() {
  const theme = useTheme();
  const { t } = useLocale();
  return (
    <Stack.Navigator screenOptions={getDefaultScreenOptions(theme)}>
      {stackScreens(loginRoutes, t, modal)}
    </Stack.Navigator>
  );
}
