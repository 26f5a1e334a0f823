import { Camera, CameraView } from 'expo-camera';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { appLogger } from '@/device/log';
import { prepareDecoder } from './prepareDecoder';

type Props = {
  size: number;
  /** Keeps its place with the camera off, for a screen that is covered. */
  resting?: boolean;
  /** Called again and again while a code is in view. */
  onCode: (text: string) => void;
};

async function getReady() {
  const [{ granted }] = await Promise.all([Camera.requestCameraPermissionsAsync(), prepareDecoder()]);
  return granted;
}

/** Asks for the camera once, when its owner is first shown; true from the moment codes can be read. */
export function useScannerReady() {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    getReady().then(setReady, (error) => appLogger.error('Could not open the camera', error));
  }, []);
  return ready;
}

/** A square view of the camera that reads QR codes. Draw it once `useScannerReady` says so. */
export function CodeScanner({ size, resting, onCode }: Props) {
  return (
    <View style={{ width: size, height: size }}>
      {!resting && (
        <CameraView
          style={{ flex: 1 }}
          barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
          onBarcodeScanned={({ data }) => onCode(data)}
        />
      )}
    </View>
  );
}
