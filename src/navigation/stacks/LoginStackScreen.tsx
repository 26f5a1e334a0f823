import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLocale } from '@/core/language/useLocale';
import { loginRoutes } from './loginRoutes';
import { StackNavigator, stackScreens } from './Stack';

const modal: NativeStackNavigationOptions = {
  presentation: 'containedModal',
  contentStyle: { backgroundColor: '#40404040' },
};

export function LoginStackScreen() {
  const { t } = useLocale();
  return <StackNavigator>{stackScreens(loginRoutes, t, modal)}</StackNavigator>;
}
