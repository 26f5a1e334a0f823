import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigationRef } from '@/core/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { currentLanguage, translationConfig } from '@/core/translations';
import { LoginStackScreen } from './stacks/LoginStackScreen';
import { RootStackScreen } from './stacks/RootStackScreen';

export function NavController() {
  const authenticated = useAuthStore('authenticated');
  const lang = useAuthStore('lang');

  useEffect(() => {
    if (lang && lang !== currentLanguage()) void translationConfig.changeLanguage(lang);
  }, [lang]);

  return (
    <NavigationContainer ref={navigationRef}>
      {authenticated ? <RootStackScreen /> : <LoginStackScreen />}
    </NavigationContainer>
  );
}
