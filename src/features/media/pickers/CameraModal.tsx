import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { DialogButtons } from '@/ui/dialogs/DialogButtons';
import { PickerFrame, usePhotoSize } from './PickerFrame';

type Props = { Viewfinder: ComponentType<{ frozen: boolean }>; onKeep: () => void };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    CameraModal: Props;
  }
}

/** The camera's screen, where the platform has none. */
export function CameraModal({ Viewfinder, onKeep }: Props) {
  const { t } = useLocale();
  const close = useClose();
  const size = usePhotoSize();
  const [taken, setTaken] = useState(false);

  function keep() {
    onKeep();
    close();
  }

  return (
    <PickerFrame title={t('Photo with camera')}>
      <View style={[styles.picture, size]}>
        <Viewfinder frozen={taken} />
      </View>
      {/* A pair of buttons takes one answer, and each step has its own. */}
      <DialogButtons
        key={String(taken)}
        cancelButtonText={t(taken ? 'Retake' : 'Cancel')}
        onCancel={() => (taken ? setTaken(false) : close())}
        confirmButtonText={t(taken ? 'Use photo' : 'Take photo')}
        onConfirm={() => (taken ? keep() : setTaken(true))}
      />
    </PickerFrame>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 8, overflow: 'hidden', backgroundColor: 'black' },
});
