import { useApolloClient, useQuery } from '@apollo/client/react';
import picture from '@assets/wheelspin-header.jpg';
import { useReducer, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { BounceInDown, ZoomIn } from 'react-native-reanimated';
import { FREE_SPIN_JACKPOT } from '@/api/main/credits';
import { ME } from '@/api/main/me';
import type { Me } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import { useRefresh } from '@/ui/controls/useRefresh';
import { Pending } from '@/ui/feedback/Pending';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { FortuneWheel } from './FortuneWheel';
import { JackpotOverlay } from './JackpotOverlay';
import { spinStateOf, SpinStatus } from './SpinStatus';

declare module '@/core/navigation/routes' {
  interface Routes {
    WheelSpinScreen: undefined;
  }
}

export function WheelSpinScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery();
  const [jackpotWon, setJackpotWon] = useState<number>();
  const caption = (
    <StyledText size={15} weight={600} color={colors.white} shadow="black" align="center">
      {t('Open app daily to receive your reward!')}
    </StyledText>
  );

  return (
    <HeroScreen
      picture={picture}
      height={220}
      title={t('Daily reward')}
      caption={caption}
      titleBottom={16}
      shaded={false}
    >
      {me ? <WheelSheet me={me} wonJackpot={setJackpotWon} /> : <Pending error={error} onRetry={refetchMe} />}
      {jackpotWon !== undefined && <JackpotOverlay credits={jackpotWon} />}
    </HeroScreen>
  );
}

function WheelSheet({ me, wonJackpot }: { me: Me; wonJackpot: (credits: number) => void }) {
  // The state follows the clock: a pull or the end of the day must work it out anew, also for an unchanged record.
  'use no memo';
  const [, workOutAnew] = useReducer((times: number) => times + 1, 0);
  const client = useApolloClient();
  const state = spinStateOf(me);
  const refreshControl = useRefresh(async () => {
    await refetchLive(client, [FREE_SPIN_JACKPOT]);
    await refetchLive(client, [ME]);
  });

  return (
    <ScrollScreen refreshControl={refreshControl}>
      <Animated.View entering={ZoomIn.delay(300)} style={styles.wheel}>
        <FortuneWheel open={state === 'open'} wonJackpot={wonJackpot} />
      </Animated.View>
      <SpinStatus state={state} freeSpinDate={me.freeSpinDate} onNewDay={workOutAnew} />
      {state !== 'noPhoto' && <JackpotPanel />}
    </ScrollScreen>
  );
}

function JackpotPanel() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const jackpot = useQuery(FREE_SPIN_JACKPOT).data?.freeSpinJackpot;
  return (
    <Animated.View entering={BounceInDown.delay(800)}>
      <Paper padding={14} rowGap={4}>
        <StyledText role="heading" size={20} weight={900}>
          {t('Jackpot')}
        </StyledText>
        {jackpot ? (
          <StyledText size={26} weight={900} color={colors.orange}>{`${jackpot} ${t('Credits')}`}</StyledText>
        ) : null}
        <StyledText size={14} align="center">
          {t(
            'For every spin made that results in one of the credits prizes the Free Spin Jackpot increases slightly. The jackpot is won randomly by anyone who spins the wheel. When the jackpot is won, it resets.',
          )}
        </StyledText>
      </Paper>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ wheel: { alignItems: 'center', paddingTop: 10 } });
