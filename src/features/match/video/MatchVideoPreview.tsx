import { StyleSheet, View } from 'react-native';
import { VideoPlayer } from '@/device/media/video/VideoPlayer';
import { RemoveVideoButton } from '@/features/media/videos/RemoveVideoButton';

type Props = { source: string; width: number; height: number; onRemove?: () => void };

/** A video that waits for the member to start it. */
export function MatchVideoPreview({ source, onRemove, ...size }: Props) {
  return (
    <View style={size}>
      <VideoPlayer source={source} controls loop style={styles.video} />
      {onRemove && <RemoveVideoButton onPress={onRemove} />}
    </View>
  );
}

const styles = StyleSheet.create({ video: { flex: 1, borderRadius: 12, backgroundColor: 'black' } });
