import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { type Area, drawnAreas } from '@/core/navigation/areas';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { useTabBarHeight } from '@/ui/layout/systemRoom';
import { useWidth } from '@/ui/layout/windowSize';
import { areaLooks } from './areaLooks';
import { TabBarIcon } from './TabBarIcon';

/** It lies over the foot of the screens, which keep clear of it by `useTabBarHeight`. */
export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  const { headerBg } = useTheme();
  const height = useTabBarHeight();
  const shown = state.routes[state.index]?.name;

  function press(name: string) {
    // The area's stack hears this too: pressed again, it returns to its first screen.
    const target = state.routes.find((route) => route.name === name)?.key;
    navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    if (name !== shown) navigation.navigate(name);
  }

  return (
    <View
      role="tablist"
      style={[styles.bar, { height, backgroundColor: headerBg, paddingBottom: insets.bottom }]}
    >
      {drawnAreas('tabs').map(({ area, route }) => (
        <Tab key={area} area={area} focused={route === shown} onPress={() => press(route)} />
      ))}
    </View>
  );
}

function Tab({ area, focused, onPress }: { area: Area; focused: boolean; onPress: () => void }) {
  const { t } = useLocale();
  const { colors, headerBg } = useTheme();
  const chatBadge = useAuthStore('chatBadge');
  const maxWidth = useWidth() > 600 ? 100 : 63;
  const look = areaLooks[area];
  const title = look ? t(look.title) : area;
  return (
    <Touchable
      activeOpacity={1}
      role="tab"
      aria-selected={focused}
      aria-label={area === 'chats' && chatBadge > 0 ? `${title}, ${chatBadge}` : title}
      onPress={onPress}
      style={[styles.tab, { maxWidth, borderTopColor: focused ? colors.pink : headerBg }]}
    >
      <TabBarIcon area={area} focused={focused} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
  tab: {
    flex: 1,
    marginHorizontal: 3,
    borderTopWidth: 2,
    borderRadius: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
