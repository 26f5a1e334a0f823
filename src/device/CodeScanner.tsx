import { Camera, CameraView } from 'expo-camera';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { appLogger } from './log';
import { prepareDecoder } from './prepareDecoder';

type Props = {
  size: number;
  /** Called again and again while a code is in view. */
  onCode: (text: string) => void;
  /** Drawn instead of the camera until that is allowed. */
  withoutCamera?: ReactNode;
};

async function getReady() {
  const [{ granted }] = await Promise.all([Camera.requestCameraPermissionsAsync(), prepareDecoder()]);
  return granted;
}

/** A square view of the camera that reads QR codes. It asks for the permission when it is first shown. */
export function CodeScanner({ size, onCode, withoutCamera }: Props) {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    getReady().then(setReady, (error) => appLogger.warn('Could not open the camera', error));
  }, []);

  if (!ready) return withoutCamera;
  return (
    <View style={{ width: size, height: size }}>
      <CameraView
        style={{ flex: 1 }}
        barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
        onBarcodeScanned={({ data }) => onCode(data)}
      />
    </View>
  );
}
