import { use } from 'react';
import { StyleSheet } from 'react-native';
import { OwnDialogId, useDialogs } from '@/core/navigation/dialogs';
import { VideoPlayer } from '@/device/media/video/VideoPlayer';
import { useDialogWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';

/** The card of a dialog that plays one video. It falls silent as soon as the dialog begins to close. */
export function VideoCard({ url, height }: { url: string; height: number }) {
  const width = useDialogWidth();
  const dialogId = use(OwnDialogId);
  const leaving = useDialogs((dialogs) => dialogs.some((dialog) => dialog.id === dialogId && dialog.leaving));
  return (
    <Paper width={width} borderRadius={15}>
      <VideoPlayer
        source={url}
        fit="contain"
        controls
        loop
        playing={!leaving}
        style={[styles.player, { height }]}
      />
    </Paper>
  );
}

const styles = StyleSheet.create({ player: { width: '100%', borderRadius: 8, backgroundColor: 'black' } });
