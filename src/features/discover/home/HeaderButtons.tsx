import Animated, { BounceInRight } from 'react-native-reanimated';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { hapticImpactLight } from '@/device/system/haptics';
import { Crown } from '@/features/discover/lounge/Crown';
import { NotifBell } from '@/features/notifications/NotifBell';
import { Touchable } from '@/ui/controls/Touchable';
import { GuideBulb } from '@/ui/headers/GuideBulb';
import { Row } from '@/ui/layout/Row';
import { MoodButton } from './MoodButton';

function openLounge() {
  hapticImpactLight();
  navigate('VipLoungeScreen');
}

export function HeaderButtons() {
  const { t } = useLocale();
  return (
    <Row colGap={10} wrap="nowrap">
      <Animated.View entering={BounceInRight}>
        <MoodButton />
      </Animated.View>
      <GuideBulb />
      <Animated.View entering={BounceInRight}>
        <Touchable aria-label={t('VIP Lounge')} hitSlop={5} onPress={openLounge}>
          <Crown size={HEADER_ICON_SIZE} />
        </Touchable>
      </Animated.View>
      <NotifBell />
    </Row>
  );
}
