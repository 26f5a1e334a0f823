import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useClose } from '@/core/navigation/useClose';
import type { Gradient } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { LinearGradient } from '@/device/views/LinearGradient';
import { CloseCross } from '@/ui/icons/CloseCross';
import { useDialogWidth, useWindowHeight } from '@/ui/layout/windowSize';
import { Paper } from './Paper';

type Props = {
  children: ReactNode;
  borderGradients?: Gradient;
  padding?: number;
  height?: number;
  marginTop?: number;
  showClose?: boolean;
};

/** A short window gives up its margins, down to the room for the cross, before the card has to scroll. */
const tallestCard = (window: number) => Math.max(window - 200, Math.min(window - 110, 500));

/** The frame of a dialog: a card with a thin gradient border, and a cross above it. */
export function PaperModal({
  children,
  borderGradients,
  padding = 15,
  height,
  marginTop = 0,
  showClose = true,
}: Props) {
  const { colors, modalBg } = useTheme();
  const close = useClose();
  const width = useDialogWidth();
  const maxHeight = tallestCard(useWindowHeight());
  return (
    <View style={[styles.area, { marginTop }]}>
      <LinearGradient
        colors={borderGradients ?? colors.gradientSecondary}
        end={{ x: 0, y: 1 }}
        style={styles.border}
      >
        <Paper
          backgroundColor={modalBg}
          padding={padding}
          borderRadius={15}
          width={width}
          height={height}
          maxHeight={height === undefined ? maxHeight : undefined}
        >
          {children}
        </Paper>
      </LinearGradient>
      {showClose && <CloseCross onPress={close} style={styles.cross} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The cross lies inside the area, or Android would not hand it its touches; the card stays centred.
  area: { paddingVertical: 40, pointerEvents: 'box-none' },
  border: { padding: 1, borderRadius: 15, alignItems: 'center' },
  cross: { position: 'absolute', top: -7, left: -7, zIndex: 1000 },
});
