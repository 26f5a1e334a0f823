import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useMeSettings } from '@/core/members/useMeSettings';
import { navigate, wayTo } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';

/** The member's own picture, once the cache holds it. Its room is kept till then. */
export function MyReelsButton({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) {
  const { t } = useLocale();
  const { gradientLogo } = useTheme().colors;
  const me = useMe('cache-only');
  if (!me) return <View style={style} />;
  return (
    <Touchable aria-label={t('My Video Reels')} onPress={() => navigate('MyReelsScreen')} style={style}>
      <MemberAvatar member={{ profilePhoto: me.profilePhoto }} size={size} borderGradient={gradientLogo} />
    </Touchable>
  );
}

const toFilter = wayTo('FilterScreen');

type FilterProps = {
  fetchPolicy?: Parameters<typeof useMeSettings>[0];
  unlit?: { circleColor: string; iconColor: string };
};

/** Lit while the people filter also applies to the reels. */
export function ReelFilterButton({ fetchPolicy, unlit }: FilterProps) {
  const { gradientPrimary } = useTheme().colors;
  const isOn = useMeSettings(fetchPolicy).data?.meSettings.settings.filterReels;
  return isOn ? (
    <HeaderIcon type="Filter" iconColor="white" circleGradients={gradientPrimary} onPress={toFilter} />
  ) : (
    <HeaderIcon type="FilterOff" {...unlit} onPress={toFilter} />
  );
}
