import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { OwnDialogId, useDialogs } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { VideoPlayer } from '@/device/media/video/VideoPlayer';
import { CloseCross } from '@/ui/icons/CloseCross';
import { useDialogWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';

type Props = {
  url: string | undefined;
  height: number;
  /** Stands in the player's place while there is no `url`. */
  placeholder?: ReactNode;
  /** With it a cross stands above the player. */
  onClose?: () => void;
};

/** The card of a dialog that plays one video. It falls silent as soon as the dialog begins to close. */
export function VideoCard({ url, height, placeholder, onClose }: Props) {
  const { colors } = useTheme();
  const width = useDialogWidth();
  const dialogId = use(OwnDialogId);
  const leaving = useDialogs((dialogs) => dialogs.some((dialog) => dialog.id === dialogId && dialog.leaving));
  return (
    <Paper width={width} borderRadius={15}>
      {onClose && <CloseCross color={colors.gray} onPress={onClose} style={styles.cross} />}
      {url ? (
        <VideoPlayer
          source={url}
          fit="contain"
          controls
          loop
          playing={!leaving}
          style={[styles.player, { height }]}
        />
      ) : (
        <View style={[styles.placeholder, { minHeight: height }]}>{placeholder}</View>
      )}
    </Paper>
  );
}

const styles = StyleSheet.create({
  cross: { alignSelf: 'flex-start', marginTop: -7, marginLeft: -7 },
  player: { width: '100%', borderRadius: 8, backgroundColor: 'black' },
  placeholder: { width: '100%', justifyContent: 'center' },
});
