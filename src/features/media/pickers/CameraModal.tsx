import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { useRepeat } from '@/core/timers';
import { SECOND } from '@/model/dates';
import { DialogButtons } from '@/ui/dialogs/DialogButtons';
import { StyledText } from '@/ui/text/StyledText';
import { PhotoFrame, usePhotoSize } from './PhotoFrame';

type Props = {
  Viewfinder: ComponentType<{ frozen: boolean }>;
  /** Makes it a video camera, and starts its recording. */
  onRecord?: () => void;
  onKeep: () => void;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    CameraModal: Props;
  }
}

/** The texts before the shutter has been pressed, and after. */
const modes = {
  photo: { title: 'Photo with camera', shutter: 'Take photo', keep: 'Use photo', drop: 'Retake' },
  video: { title: 'Record video', shutter: 'Start recording', keep: 'Stop recording', drop: 'Cancel' },
} as const;

/** The camera's screen, where the platform has none. */
export function CameraModal({ Viewfinder, onRecord, onKeep }: Props) {
  const { t } = useLocale();
  const close = useClose();
  const size = usePhotoSize();
  const [pressed, setPressed] = useState(false);
  const texts = modes[onRecord ? 'video' : 'photo'];
  const frozen = pressed && !onRecord;

  function pressShutter() {
    onRecord?.();
    setPressed(true);
  }

  function keep() {
    onKeep();
    close();
  }

  return (
    <PhotoFrame title={t(texts.title)}>
      <View style={[styles.picture, size]}>
        <Viewfinder frozen={frozen} />
        {pressed && onRecord && <RecordedTime />}
      </View>
      {/* A pair of buttons takes one answer, and each step has its own. */}
      <DialogButtons
        key={String(pressed)}
        cancelButtonText={t(pressed ? texts.drop : 'Cancel')}
        onCancel={() => (frozen ? setPressed(false) : close())}
        confirmButtonText={t(pressed ? texts.keep : texts.shutter)}
        onConfirm={pressed ? keep : pressShutter}
      />
    </PhotoFrame>
  );
}

function RecordedTime() {
  const { white, red } = useTheme().colors;
  const [start] = useState(Date.now);
  const [seconds, setSeconds] = useState(0);
  useRepeat(() => setSeconds(Math.floor((Date.now() - start) / SECOND)), SECOND / 4);
  return (
    <StyledText role="timer" weight={700} color={white} style={[styles.time, { backgroundColor: red }]}>
      {`${seconds}s`}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 8, overflow: 'hidden', backgroundColor: 'black' },
  time: {
    position: 'absolute',
    top: 10,
    left: 10,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 12,
  },
});
