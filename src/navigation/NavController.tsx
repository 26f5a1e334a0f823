import {
  CommonActions,
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type Theme,
} from '@react-navigation/native';
import { hide as hideSplash } from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { currentLanguage, translationConfig } from '@/core/language/translations';
import { loadRestWhenIdle } from '@/core/navigation/onDemand';
import { canGoBack, goBack, navigationRef } from '@/core/navigation/routes';
import { useNavigationType } from '@/core/navigation/useNavigationType';
import { useAuthStore } from '@/core/stores/useAuthStore';
import type { StyledTheme } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { onLinkOpened, showAddress } from '@/device/links/links';
import { onBack } from '@/device/system/back';
import { AppNotifications } from '@/features/notifications/banners/AppNotifications';
import { addressOf } from './address';
import { WatchNetwork } from './NetworkIndicator';
import { isInCall, leaveCall } from './openCall';
import { createRouteTracker } from './routeTracking';
import { LoginStackScreen } from './stacks/LoginStackScreen';
import { linkedScreen, loadFirstView, RootStackScreen, startState } from './start';

/** `startOn` takes the place of the screens that the address or a link would open. */
export function NavController({ startOn }: { startOn?: InitialState }) {
  const authenticated = useAuthStore('authenticated');
  const lang = useAuthStore('lang');
  const type = useNavigationType();
  const theme = useTheme();
  const [start, setStart] = useState(() => startOn ?? startState());
  const [trackRoute] = useState(createRouteTracker);
  const [inCall, setInCall] = useState(false);

  useEffect(() => {
    if (lang && lang !== currentLanguage()) void translationConfig.changeLanguage(lang);
  }, [lang]);
  useEffect(() => void loadFirstView().then(loadRestWhenIdle), []);
  useEffect(() => onLinkOpened(openLink), []);
  useEffect(() => onBack(closeTopScreen), []);

  function follow() {
    const route = navigationRef.getCurrentRoute();
    const state = navigationRef.getRootState();
    if (!route || !state) return;
    trackRoute(route.name);
    setInCall(isInCall(state));
    showAddress(addressOf(state, type));
  }

  return (
    <WatchNetwork>
      <NavigationContainer
        // Each stack begins afresh; else a screen that the next one has too would stay, with nothing beneath.
        key={authenticated ? type : 'login'}
        ref={navigationRef}
        theme={navigationTheme(theme)}
        documentTitle={{ enabled: false }}
        initialState={start}
        onReady={() => {
          setStart(undefined);
          follow();
          // Not before there is something to see.
          void loadFirstView().then(hideSplash);
        }}
        onStateChange={follow}
      >
        {authenticated ? <RootStackScreen /> : <LoginStackScreen />}
        {/* A tap on one would cover a running camera. */}
        {!inCall && <AppNotifications />}
      </NavigationContainer>
    </WatchNetwork>
  );
}

function openLink(url: string) {
  const route = linkedScreen(url);
  if (!route) return;
  leaveCall();
  navigationRef.dispatch(CommonActions.navigate(route.name, route.params));
}

function closeTopScreen() {
  const closes = canGoBack();
  goBack();
  return closes;
}

const navigationTheme = ({ name, screenBg, paperBg, textColor, colors }: StyledTheme): Theme => ({
  dark: name === 'dark',
  fonts: DefaultTheme.fonts,
  colors: {
    background: screenBg,
    primary: colors.primary,
    card: paperBg,
    text: textColor,
    border: paperBg,
    notification: paperBg,
  },
});
