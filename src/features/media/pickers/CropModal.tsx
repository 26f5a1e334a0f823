import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import MinusIcon from 'react-native-heroicons/outline/MagnifyingGlassMinusIcon';
import PlusIcon from 'react-native-heroicons/outline/MagnifyingGlassPlusIcon';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import type { Area, PickedPicture } from '@/device/media/mediaPicker.types';
import { Picture } from '@/device/pictures/Picture';
import { arrowKeys } from '@/device/system/keyboard';
import { Touchable } from '@/ui/controls/Touchable';
import { DialogButtons } from '@/ui/dialogs/DialogButtons';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { covering, framedArea, type Framing, reframe } from './framing';
import { PhotoFrame, usePhotoSize } from './PhotoFrame';

type Props = { picture: PickedPicture; onCrop: (area: Area) => void };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    CropModal: Props;
  }
}

const ZOOM_STEP = 1.25;
const KEY_STEP = 20;

/** The screen for cropping, where the platform has none. */
export function CropModal({ picture, onCrop }: Props) {
  const { t } = useLocale();
  const close = useClose();
  const frame = usePhotoSize();
  const cover = covering(picture, frame);
  const framing = useSharedValue<Framing>({ x: 0, y: 0, zoom: 1 });

  const move = (by: Partial<Framing>) => {
    'worklet';
    framing.set(reframe(framing.get(), by, cover, frame));
  };
  const gesture = Gesture.Simultaneous(
    Gesture.Pan()
      .minDistance(0)
      .averageTouches(true)
      .onChange(({ changeX, changeY }) => move({ x: changeX, y: changeY })),
    Gesture.Pinch().onChange(({ scaleChange }) => move({ zoom: scaleChange })),
  );
  const placed = useAnimatedStyle(() => {
    const { x, y, zoom } = framing.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom }] };
  });

  function confirm() {
    onCrop(framedArea(framing.get(), cover, frame));
    close();
  }

  return (
    <PhotoFrame title={t('Crop photo')}>
      <GestureDetector gesture={gesture}>
        <View
          role="img"
          aria-label={t('Photo')}
          style={[styles.frame, frame]}
          {...arrowKeys((x, y) => move({ x: x * KEY_STEP, y: y * KEY_STEP }))}
        >
          <Animated.View style={[styles.picture, cover, placed]}>
            <Picture source={{ uri: picture.uri }} style={cover} />
          </Animated.View>
        </View>
      </GestureDetector>
      <ZoomBar onZoom={(zoom) => move({ zoom })} />
      <DialogButtons confirmButtonText={t('Use photo')} onConfirm={confirm} onCancel={close} />
    </PhotoFrame>
  );
}

function ZoomBar({ onZoom }: { onZoom: (factor: number) => void }) {
  const { t } = useLocale();
  const { colors, textColor } = useTheme();
  return (
    <Row width="100%" wrap="nowrap">
      <Touchable aria-label={t('Zoom out')} onPress={() => onZoom(1 / ZOOM_STEP)} style={styles.zoom}>
        <MinusIcon size={24} color={textColor} />
      </Touchable>
      <StyledText size={14} align="center" color={colors.gray} style={styles.hint}>
        {t('Drag to position the photo')}
      </StyledText>
      <Touchable aria-label={t('Zoom in')} onPress={() => onZoom(ZOOM_STEP)} style={styles.zoom}>
        <PlusIcon size={24} color={textColor} />
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', borderRadius: 8, overflow: 'hidden' },
  // Or a browser would drag the picture out of the page.
  picture: { pointerEvents: 'none' },
  zoom: { padding: 10, borderRadius: 22 },
  hint: { flex: 1 },
});
