import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { navigate } from '@/core/navigation/routes';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { Touchable } from '@/ui/controls/Touchable';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';

export function OwnReelsAvatar() {
  const { t } = useLocale();
  const me = useMe();
  return (
    <Touchable aria-label={t('My Video Reels')} onPress={() => navigate('MyReelsScreen')}>
      <MemberAvatar member={me} size={40} />
    </Touchable>
  );
}

export function HotLikeFlame() {
  return (
    <View style={styles.untouchable}>
      <LottieAnimation animationName="hotlike" autoPlay loop width={60} height={60} margin={-10} />
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
