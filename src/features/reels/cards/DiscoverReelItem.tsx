import { StyleSheet, View } from 'react-native';
import type { ReelFeedType } from '@/api/enums';
import type { ReelFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTheme } from '@/core/theme/useTheme';
import { getShortName } from '@/model/member/names';
import { CardAvatar, CardCount, type CardSize, ViewsContainer } from '@/ui/reels/cardParts';
import { ReelCard } from '@/ui/reels/ReelCard';
import { StyledText } from '@/ui/text/StyledText';
import { OWN_ACTIONS_WIDTH, OwnReelActions } from './OwnReelActions';

type Props = CardSize & { reel: ReelFragment; feedType: ReelFeedType; onOpenVideo?: () => void };

/** A cell of a grid of reels. */
export function DiscoverReelItem({ reel, feedType, onOpenVideo, ...size }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const openMember = useOpenMember();
  const { user } = reel;
  const hasActions = feedType === 'USER';
  return (
    <View testID="reel-cell" style={{ width: size.width, height: size.height }}>
      <ReelCard
        reel={reel}
        onOpenVideo={onOpenVideo}
        coveredRight={hasActions ? OWN_ACTIONS_WIDTH : 0}
        {...size}
      />
      <CardAvatar
        member={user}
        inset={10}
        ring={colors.gradientLogo}
        fadeDelay={100}
        onPress={() => user.username && openMember(user)}
      />
      <ViewsContainer>
        <StyledText size={15} weight={900} color="white" shadow="black" numberOfLines={1} style={styles.name}>
          {getShortName(user, 22)}
        </StyledText>
        <View style={styles.counts}>
          <CardCount of="views" count={reel.views ?? 0} />
          <CardCount of="likes" count={reel.totalLikes ?? 0} />
          <CardCount of="comments" count={reel.commentsCount} />
        </View>
      </ViewsContainer>
      {reel.approved === false && (
        <View style={styles.approval}>
          <StyledText size={20} weight={900} color={colors.orange} shadow="black" align="center">
            {t('Under review')}
          </StyledText>
        </View>
      )}
      {hasActions && <OwnReelActions reel={reel} />}
    </View>
  );
}

const styles = StyleSheet.create({
  name: { width: '90%' },
  counts: { flexDirection: 'row', gap: 8 },
  approval: { position: 'absolute', inset: 0, top: 80, justifyContent: 'center', pointerEvents: 'none' },
});
