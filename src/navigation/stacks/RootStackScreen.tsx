import { use } from 'react';
import { useAdNetwork } from '@/core/ads/useAdNetwork';
import { CurrentVideoContext } from '@/core/holders';
import { useLocale } from '@/core/language/useLocale';
import { areasRoute } from '@/core/navigation/areas';
import { useNavigationType } from '@/core/navigation/useNavigationType';
import { DrawerRoot } from '@/navigation/areas/DrawerRoot';
import { TabsRoot } from '@/navigation/areas/TabsRoot';
import { pauseCurrentVideo } from '@/navigation/pauseCurrentVideo';
import { rootRoutes } from './rootRoutes';
import { asModal, Stack, StackNavigator, stackScreens } from './Stack';

export function RootStackScreen() {
  const { t } = useLocale();
  const type = useNavigationType();
  const { currentVideoRef } = use(CurrentVideoContext);
  // Asked for once: whatever shows an ad at a press finds the switch in the cache.
  useAdNetwork();
  return (
    <StackNavigator
      // Every opening and closing moves the focus, also in a browser, which has no transitions.
      screenListeners={{ focus: () => pauseCurrentVideo(currentVideoRef) }}
    >
      <Stack.Screen
        name={areasRoute[type]}
        component={type === 'tabs' ? TabsRoot : DrawerRoot}
        options={{ headerShown: false }}
      />
      <Stack.Group screenOptions={asModal}>{stackScreens(rootRoutes, t)}</Stack.Group>
    </StackNavigator>
  );
}
