import { useApolloClient } from '@apollo/client/react';
import Animated, { BounceInRight } from 'react-native-reanimated';
import { VIEW_ALL_NOTIFICATIONS } from '@/api/main/notifications';
import { runAction } from '@/core/client/useAction';
import { navigate } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { setAppIconBadge } from '@/device/notifications/notifications';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { CountBadge } from '@/ui/widgets/CountBadge';

// The client logs a failure, and the count stays cleared on the device.
const untold = { onError: () => undefined };

/** A header's way to the notifications, with the count of the unread ones. */
export function NotifBell() {
  const client = useApolloClient();
  const unread = useAuthStore('notifBadge');

  function handlePressNotif() {
    const { chatBadge, setNotifBadge } = useAuthStore.getState();
    setAppIconBadge(chatBadge);
    setNotifBadge(0);
    void runAction(client, VIEW_ALL_NOTIFICATIONS, {}, untold);
    navigate('NotifScreen');
  }

  return (
    <Animated.View testID="bell" entering={BounceInRight.delay(600)}>
      <HeaderIcon type="Notifications" onPress={handlePressNotif} />
      <CountBadge count={unread} />
    </Animated.View>
  );
}
