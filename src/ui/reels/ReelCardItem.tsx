import Animated, { FadeIn } from 'react-native-reanimated';
import { GET_REEL_STATUS } from '@/api/main/reels';
import type { ReelFragment, UserReelFragment } from '@/api/types';
import { usePoll } from '@/core/client/usePoll';
import { REEL_CARD_HEIGHT } from '@/core/constants';
import { CardAvatar, CardCount, type CardSize, ViewsContainer } from './cardParts';
import { ReelCard } from './ReelCard';
import { ReelCardSkeleton } from './ReelCardSkeleton';

type Props = Partial<CardSize> & {
  /** Without one the cell invites the member to add a reel. */
  reel?: ReelFragment | null;
  /** A press on the owner's avatar. `useOpenMember()` fits it. */
  handleUserPress: (owner: UserReelFragment) => void;
  showPulse?: boolean;
};

/** A cell of a horizontal strip of reels. */
export function ReelCardItem(props: Props) {
  const { reel, handleUserPress, showPulse, width = 120, height = REEL_CARD_HEIGHT, borderRadius } = props;
  const size = { width, height, borderRadius };
  return (
    <Animated.View entering={FadeIn} style={{ width, height }}>
      {reel ? (
        <>
          <ReelCard reel={reel} {...size} />
          <CardAvatar member={reel.user} onPress={() => handleUserPress(reel.user)} />
          <ViewsContainer>
            <CardCount of="views" count={reel.views ?? 0} />
          </ViewsContainer>
          {!reel.uploadComplete && <UploadWatch key={reel._id} reelId={reel._id} />}
        </>
      ) : (
        <ReelCardSkeleton {...size} showPulse={showPulse} />
      )}
    </Animated.View>
  );
}

function UploadWatch({ reelId }: { reelId: string }) {
  usePoll(GET_REEL_STATUS, {
    variables: { reelId },
    every: 5000,
    times: 5,
    // The flag alone would turn a card that has no thumbnail yet.
    cached: false,
    until: ({ reel }) => !!reel?.uploadComplete,
  });
  return null;
}
