import { useApolloClient } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { use, useState } from 'react';
import { CurrentVideoContext } from '@/core/holders';
import { type Area, drawnAreas } from '@/core/navigation/areas';
import { audioClick3 } from '@/core/sounds';
import { AudioSetting, useUiStore } from '@/core/stores/useUiStore';
import { hapticImpactLight } from '@/device/system/haptics';
import { pauseCurrentVideo } from '@/navigation/pauseCurrentVideo';
import { AreaStack } from '@/navigation/stacks/AreaStack';
import { createAreaRefreshes } from './areaRefreshes';
import { TabBar } from './TabBar';

const Tabs = createBottomTabNavigator<ParamListBase>();

export function TabsRoot() {
  const client = useApolloClient();
  const { currentVideoRef } = use(CurrentVideoContext);
  const [refreshes] = useState(() => createAreaRefreshes(client, 'tabs'));

  function onTabPress(area: Area) {
    hapticImpactLight();
    if (useUiStore.getState().getAudioSetting(AudioSetting.TabButtons)) audioClick3();
    pauseCurrentVideo(currentVideoRef);
    refreshes[area]?.();
  }

  return (
    <Tabs.Navigator
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ headerShown: false, freezeOnBlur: true }}
    >
      {drawnAreas('tabs').map(({ area, route }) => (
        <Tabs.Screen key={route} name={route} listeners={{ tabPress: () => onTabPress(area) }}>
          {() => <AreaStack area={area} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}
