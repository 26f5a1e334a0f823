import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import type { Maybe } from '@/model/maybe';
import { Button } from '@/ui/controls/Button';
import { StyledText } from '@/ui/text/StyledText';
import { useLive } from './useLive';

type Props = {
  /** Shown as it is. */
  text: string;
  userId: string;
  username: Maybe<string>;
  /** The press starts the member's own stream, instead of joining this one. */
  isHost?: boolean;
  height?: number;
  padding?: number;
  /** Runs once the start or the join has been set off. */
  onPress?: () => void;
};

export function LiveButton({ text, userId, username, isHost, height = 30, padding = 0, onPress }: Props) {
  const { colors } = useTheme();
  const { startLiveStream, joinLiveStream } = useLive();

  function press() {
    if (isHost) startLiveStream();
    else joinLiveStream(userId, username ?? '');
    onPress?.();
  }

  return (
    <Button
      kind="accent"
      borderRadius={5}
      height={height}
      padding={padding}
      paddingLeft={padding + 5}
      paddingRight={padding + 5}
      onPress={press}
    >
      <StyledText size={12} weight={600} color={colors.white} numberOfLines={1} style={styles.label}>
        {text}
      </StyledText>
    </Button>
  );
}

const styles = StyleSheet.create({ label: { maxWidth: 90 } });
