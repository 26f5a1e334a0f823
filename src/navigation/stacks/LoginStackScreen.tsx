import { useLocale } from '@/core/language/useLocale';
import { loginRoutes } from './loginRoutes';
import { StackNavigator, stackScreens } from './Stack';

export function LoginStackScreen() {
  const { t } = useLocale();
  return <StackNavigator>{stackScreens(loginRoutes, t)}</StackNavigator>;
}
