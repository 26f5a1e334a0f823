import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import { useRepeat } from '@/core/timers';
import { useReview } from '@/core/useReview';
import { AppBannerComponent } from './AppBannerComponent';
import { type AppBannerType, getRandomBannerType, houseBanners } from './houseBanners';

const ROTATION_TIME = 30_000;

/** The app's own promotions, in turns. The tile keeps its own width, in the middle of `width`. */
export function AppBanner({ width }: { width?: number }) {
  const { isEligibleForReview } = useReview();
  const [type, setType] = useState<AppBannerType>('review');

  useRepeat(async () => {
    const drawn = getRandomBannerType();
    setType((await isEligibleForReview()) ? 'review' : drawn);
  }, ROTATION_TIME);

  return (
    <View testID="app-banner" style={[styles.centred, { width }]}>
      <HouseBanner type={type} />
    </View>
  );
}

export function HouseBanner({ type }: { type: AppBannerType }) {
  const { t } = useLocale();
  const theme = useTheme();
  const me = useMe();
  const { title, subtitle, look, Icon, iconIsButton, to } = houseBanners[type];
  return (
    <AppBannerComponent
      {...look(theme)}
      title={t(title)}
      subtitle={subtitle.map((sentence) => t(sentence)).join(' ')}
      icon={<Icon />}
      iconIsButton={iconIsButton}
      onPress={() => to(me)}
    />
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
