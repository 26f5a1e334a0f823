import { useApolloClient } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { ME } from '@/api/main/me';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { DAY, type DateLike } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { Button } from '@/ui/controls/Button';
import { useCoveredFoot } from '@/ui/layout/systemRoom';
import { useHeight } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { Counter } from '@/ui/widgets/Counter';

/** The panel's own height and that of the buttons below, which it leaves free also on a short phone. */
const ROOM_BELOW = 240;

export function NoLikesPanel({ votesDate }: { votesDate: Maybe<DateLike> }) {
  const { t } = useLocale();
  const client = useApolloClient();
  const top = Math.min(350, useHeight() - useCoveredFoot() - ROOM_BELOW);
  const newLikes = votesDate ? new Date(votesDate).getTime() + DAY : undefined;
  return (
    <Animated.View entering={ZoomIn.delay(100)} style={[styles.place, { top }]}>
      <Paper width={260} padding={16} borderRadius={16} rowGap={8}>
        <Button kind="primary" title={t('Get more votes now')} onPress={() => openModal('VotesModal')} />
        <StyledText weight={600} align="center">
          {t(newLikes ? 'Time until new free votes' : 'You get more free votes tomorrow!')}
        </StyledText>
        {newLikes && (
          <Counter
            key={newLikes}
            expiresDate={newLikes}
            textSize={18}
            onEnded={() => refetchLive(client, [ME])}
          />
        )}
      </Paper>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', alignSelf: 'center' } });
