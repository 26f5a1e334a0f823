import { View } from 'react-native';
import EllipsisHorizontalIcon from 'react-native-heroicons/outline/EllipsisHorizontalIcon';
import { TAB_ICON_SIZE } from '@/core/constants';
import { useMe } from '@/core/members/useMe';
import type { Area } from '@/core/navigation/areas';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useTheme } from '@/core/theme/useTheme';
import { CountBadge } from '@/ui/widgets/CountBadge';
import { areaLooks } from './areaLooks';
import { OwnPicture } from './OwnPicture';

export function TabBarIcon({ area, focused }: { area: Area; focused: boolean }) {
  const { colors } = useTheme();
  const look = areaLooks[area];
  if (area === 'menu') return <MenuIcon focused={focused} />;
  return (
    <View>
      {look?.icon({
        size: TAB_ICON_SIZE,
        gradients: focused ? colors[look.gradient] : [colors.gray, colors.gray],
      })}
      {area === 'chats' && <ChatBadge />}
    </View>
  );
}

function MenuIcon({ focused }: { focused: boolean }) {
  const { colors, tabBarIcon, tabBarIconFocused } = useTheme();
  const me = useMe();
  if (!me)
    return <EllipsisHorizontalIcon size={TAB_ICON_SIZE} color={focused ? tabBarIconFocused : tabBarIcon} />;
  return (
    <OwnPicture
      me={me}
      size={TAB_ICON_SIZE}
      borderGradient={focused ? colors.gradientLogo : [colors.gray, colors.gray]}
    />
  );
}

function ChatBadge() {
  return <CountBadge count={useAuthStore('chatBadge')} right={-10} />;
}
