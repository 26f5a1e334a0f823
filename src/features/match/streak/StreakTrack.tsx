import { StyleSheet, View } from 'react-native';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Row } from '@/ui/layout/Row';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { isGiftDay, TRACK_DAYS } from './streak';

const trackDays = Array.from({ length: TRACK_DAYS }, (_, index) => index + 1);

export function StreakTrack({ completedDays }: { completedDays: number }) {
  return (
    <Paper>
      <Row colGap={10} justifyContent="center" maxWidth={230}>
        {trackDays.map((day) => {
          const Marker = isGiftDay(day) ? GiftMarker : DayMarker;
          return (
            <Marker
              key={day}
              day={day}
              completed={day <= completedDays}
              current={day === completedDays + 1}
            />
          );
        })}
      </Row>
    </Paper>
  );
}

type MarkerProps = { day: number; completed: boolean; current: boolean };

function GiftMarker({ completed, current }: MarkerProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.marker}>
      <GradientIcon
        iconLib="MaterialCommunityIcons"
        iconName={completed ? 'gift-open' : 'gift'}
        size={24}
        gradients={completed ? [colors.green, colors.green] : colors.gradientSecondary}
        opacity={completed || current ? 1 : 0.7}
      />
    </View>
  );
}

function DayMarker({ day, completed, current }: MarkerProps) {
  const { colors, name } = useTheme();
  const reached = completed || current;
  const disc = {
    backgroundColor: completed ? colors.green : colors.gray,
    borderColor: colors.pink,
    borderWidth: current ? 2 : 0,
    opacity: reached ? 1 : 0.6,
  };
  return (
    <View style={[styles.marker, disc]}>
      <OnPicture>
        <StyledText size={12} color={reached && name === 'dark' ? colors.dark : 'white'}>
          {day}
        </StyledText>
      </OnPicture>
    </View>
  );
}

const styles = StyleSheet.create({
  marker: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
});
