import { StyleSheet, View } from 'react-native';
import { PAGED_REELS } from '@/api/main/reels';
import { usePagedList } from '@/core/client/usePagedList';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { Ground } from '@/core/theme/Ground';
import { AddReelButton } from '@/features/reels/AddReelButton';
import { PromoteIcon } from '@/features/reels/cards/OwnReelActions';
import { Pending } from '@/ui/feedback/Pending';
import { useHeader } from '@/ui/headers/useHeader';
import { useWindowHeight } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';
import { ReelRows } from './ReelRows';

declare module '@/core/navigation/routes' {
  interface Routes {
    MyReelsScreen: undefined;
  }
}

const GAP = 15;

export function MyReelsScreen() {
  const { me, error, refetchMe } = useMeQuery();
  const reels = usePagedList(PAGED_REELS, { userId: me?._id }, { limit: 10, skip: !me });
  useHeader({ right: <AddReelButton /> });

  return me ? (
    <ReelRows
      {...reels}
      feedType="USER"
      gap={GAP}
      padding={GAP}
      zoomsIn
      header={reels.items.length > 0 && <PromoteHint />}
      empty={<NoReels />}
    />
  ) : (
    <Pending error={error} onRetry={refetchMe} />
  );
}

function PromoteHint() {
  const { t } = useLocale();
  return (
    <StyledText size={14} align="center" style={styles.hint}>
      {t('To promote your videos for more engagement, tap on')}{' '}
      <View style={styles.inLine}>
        <Ground color="black">
          <PromoteIcon size={20} />
        </Ground>
      </View>{' '}
      {t('on your video.')}
    </StyledText>
  );
}

function NoReels() {
  const { t } = useLocale();
  const height = useWindowHeight() - 300;
  return (
    <View style={[styles.nothing, { height }]}>
      <StyledText align="center">{t('You have no reels yet. Add your first reel!')}</StyledText>
      <AddReelButton size={60} />
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { marginBottom: GAP, lineHeight: 26 },
  // As on the cards: gold alone would vanish on a light screen.
  inLine: {
    height: 24,
    paddingHorizontal: 3,
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: 'black',
  },
  nothing: { alignItems: 'center', justifyContent: 'center', gap: 20 },
});
