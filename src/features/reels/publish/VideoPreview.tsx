import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useVideoStatus, type VideoHandle } from '@/device/media/video/videoHandle';
import { VideoPlayer } from '@/device/media/video/VideoPlayer';
import { RemoveVideoButton } from '@/features/media/videos/RemoveVideoButton';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { StyledText } from '@/ui/text/StyledText';

export const PREVIEW_SIZE = { width: 120, height: 180 };

type Props = { uri: string; handle: VideoHandle; seconds: number | undefined; onRemove: () => void };

/** The picked video, playing. Its two toggles show the state that it is in. */
export function VideoPreview({ uri, handle, seconds, onRemove }: Props) {
  const { t } = useLocale();
  const { white } = useTheme().colors;
  const navigation = useNavigation();
  const playing = useVideoStatus(handle, 'isPlaying');
  const [muted, setMuted] = useState(false);
  useEffect(() => navigation.addListener('blur', handle.pause), [navigation, handle]);

  return (
    <View style={PREVIEW_SIZE}>
      <VideoPlayer source={uri} handle={handle} playing loop muted={muted} style={styles.video} />
      <Animated.View entering={FadeIn.delay(500)} style={styles.overlays}>
        <Touchable
          aria-label={t(playing ? 'Pause' : 'Play')}
          style={styles.play}
          onPress={playing ? handle.pause : handle.play}
        >
          <CustomIcon iconLib="Ion" iconName={playing ? 'play' : 'pause'} size={26} color={white} />
        </Touchable>
        <Touchable
          aria-label={t(muted ? 'Unmute' : 'Mute')}
          hitSlop={8}
          style={styles.sound}
          onPress={() => setMuted(!muted)}
        >
          <CustomIcon
            iconLib="Ion"
            iconName={muted ? 'volume-mute' : 'volume-medium'}
            size={18}
            color={white}
          />
        </Touchable>
        <RemoveVideoButton onPress={onRemove} />
        {seconds !== undefined && (
          <StyledText
            weight={700}
            color={white}
            shadow="black"
            style={styles.seconds}
          >{`${seconds}s`}</StyledText>
        )}
      </Animated.View>
    </View>
  );
}

const SHADE = '#00000066';
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  video: { flex: 1, borderRadius: 12, backgroundColor: 'black' },
  overlays: { ...StyleSheet.absoluteFill, ...centred },
  play: { ...centred, width: 48, height: 48, borderRadius: 24, backgroundColor: SHADE },
  sound: { position: 'absolute', top: 6, left: 6, padding: 5, borderRadius: 14, backgroundColor: SHADE },
  seconds: { position: 'absolute', bottom: 6 },
});
