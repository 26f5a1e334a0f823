import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ShareIcon from 'react-native-heroicons/outline/ShareIcon';
import { ZoomIn } from 'react-native-reanimated';
import Svg, { Path, Rect } from 'react-native-svg';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { shareSheet } from '@/device/sharing/shareSheet';
import { safeFileName } from '@/model/text/safeFileName';
import { ReanimatedButton } from '@/ui/controls/Button';
import { qrDrawing } from './qrDrawing';
import { usePng } from './usePng';

type Props = {
  link: string;
  size: number;
  /** The shared file is named after it. */
  username: string;
};

export const QR_BUTTON_WIDTH = 250;

const logFailure = (error: unknown) => appLogger.error('Could not share the QR code', error);

/** A link's QR code, dark on white in every theme, and the button that passes it on as a picture. */
export function SharedQrCode({ link, size, username }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const drawing = useRef<Svg>(null);
  const png = usePng(drawing);
  const [attempt] = useOneAtATime();
  const [canShare, setCanShare] = useState(false);
  useEffect(() => void shareSheet.isAvailable().then(setCanShare, logFailure), []);

  const { path, side } = qrDrawing(link);
  const share = (data: string) =>
    attempt(() => shareSheet.sharePng(`${safeFileName(username)}-qrcode.png`, data).catch(logFailure));

  return (
    <>
      <View accessible role="img" aria-label={t('QR Code')} style={styles.frame}>
        <Svg ref={drawing} width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
          <Rect width={side} height={side} fill="white" />
          <Path d={path} fill="black" />
        </Svg>
      </View>
      {canShare && (
        <View style={styles.buttonRoom}>
          {png && (
            <ReanimatedButton
              entering={ZoomIn}
              width={QR_BUTTON_WIDTH}
              title={t('Share QR code')}
              icon={<ShareIcon size={20} color={colors.white} />}
              gradients={[colors.purple, colors.blue]}
              textColor={colors.white}
              onPress={() => share(png)}
            />
          )}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 10, overflow: 'hidden' },
  // Kept from the start, so that nothing moves under the finger when the button comes.
  buttonRoom: { minHeight: 44 },
});
