import { useApolloClient, useQuery } from '@apollo/client/react';
import picture from '@assets/achievements.jpg';
import { ACHIEVEMENTS, CLAIM_ACHIEVEMENT } from '@/api/main/engagement';
import { ME } from '@/api/main/me';
import type { Achievement } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { audioSuccess } from '@/core/sounds';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { List } from '@/ui/lists/List';
import { AchievementRow } from './AchievementRow';
import { targets } from './targets';

declare module '@/core/navigation/routes' {
  interface Routes {
    AchievementsScreen: undefined;
  }
}

const sortedAchievements = (achievements: Achievement[]) =>
  achievements
    .filter(({ achievementId }) => achievementId !== 'SocialInstagramConnected')
    .sort((a, b) => b.rewardCredits - a.rewardCredits);

const handlePress = ({ achievementId }: Achievement) => targets[achievementId]?.();

function useClaim() {
  const client = useApolloClient();
  const track = useTrack();
  const [attempt, claiming] = useOneAtATime();

  const claim = ({ achievementId }: Achievement) =>
    runAction(
      client,
      CLAIM_ACHIEVEMENT,
      { achievementId },
      {
        refetch: [ACHIEVEMENTS, ME],
        awaitRefetch: true,
        onSuccess({ claimAchievement: congratulation }) {
          audioSuccess();
          showToast(congratulation, 'success');
          track('claim_achievement', { achievement: achievementId });
        },
      },
    );
  return { claiming, handleClaim: (achievement: Achievement) => attempt(() => claim(achievement)) };
}

export function AchievementsScreen() {
  const { t } = useLocale();
  const { data, loading, error, refetch } = useQuery(ACHIEVEMENTS);
  const { claiming, handleClaim } = useClaim();
  return (
    <HeroScreen picture={picture} title={t('Your Achievements')} titleBottom={25} crossColor="black">
      <List
        items={sortedAchievements(data?.achievements ?? [])}
        keyOf={({ achievementId }) => achievementId}
        renderItem={(achievement) => (
          <AchievementRow
            achievement={achievement}
            claiming={claiming}
            onPress={() => handlePress(achievement)}
            onClaim={() => handleClaim(achievement)}
          />
        )}
        loading={loading && !data}
        error={data ? undefined : error}
        reload={() => refetch()}
        gap={SPACING}
        padding={10}
        endSpace={60}
      />
    </HeroScreen>
  );
}
