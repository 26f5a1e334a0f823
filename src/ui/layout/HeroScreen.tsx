import logo from '@assets/logo-small.png';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useClose } from '@/core/navigation/useClose';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { CloseCross } from '@/ui/icons/CloseCross';
import type { ImageSource } from '@/ui/imageSources';
import { StyledText } from '@/ui/text/StyledText';
import { FlingHeader } from './FlingHeader';
import { ModalScreenWrapper } from './ModalScreenWrapper';
import { useIsNarrow } from './windowSize';

type Props = {
  picture: ImageSource | undefined;
  /** Stands in the middle while there is no picture. */
  placeholder?: ReactNode;
  blurhash?: string | null;
  /** Stands above the title. */
  figure?: ReactNode;
  title?: string;
  /** Stands under the title, or in its place. */
  caption?: ReactNode;
  /** From the header's foot to the title's or the caption's. */
  titleBottom?: number;
  /** Of the header. The sheet takes the rest. */
  height?: number;
  /** With more than header and round corners need, the picture's top stays in view. */
  pictureHeight?: number;
  /** A button that stands in the logo's place. */
  corner?: ReactNode;
  /** Cross and logo change sides. */
  mirrored?: boolean;
  /** Puts the cross on a dark disc, for a member's photo. */
  backedCross?: boolean;
  crossColor?: string;
  /** Dims the picture, so that white can be read on any photo. */
  shaded?: boolean;
  /** Floats above header and sheet, and places itself. */
  overlay?: ReactNode;
  /** The sheet's content: mostly a scroll view or a list. */
  children: ReactNode;
};

/** The picture goes on behind the sheet's round corners. */
const BEHIND_SHEET = 100;

/** A screen under a large picture, which a downward fling or its cross leaves. */
export function HeroScreen(props: Props) {
  const close = useClose();
  const { picture, blurhash, title, caption, titleBottom = 35, height = 300, shaded = true } = props;
  const { colors } = useTheme();
  const titleSize = useIsNarrow() ? 30 : 38;
  const sides = props.mirrored ? mirroredSides : usualSides;
  const cross = [styles.cross, sides.cross];
  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      <FlingHeader height={height}>
        <View style={[styles.picture, { height: props.pictureHeight ?? height + BEHIND_SHEET }]}>
          {picture ? (
            <Picture
              source={picture}
              blurhash={blurhash}
              style={[StyleSheet.absoluteFill, { backgroundColor: colors.dark }]}
            />
          ) : (
            <View style={[styles.blank, { height }]}>{props.placeholder}</View>
          )}
          {shaded && <View style={styles.shade} />}
          {!props.corner && <Picture source={logo} fit="contain" style={[styles.logo, sides.logo]} />}
        </View>
        <View style={[styles.foot, { bottom: titleBottom }]}>
          {props.figure}
          {title ? (
            <StyledText
              role="heading"
              size={titleSize}
              weight={900}
              color={colors.white}
              shadow="black"
              align="center"
              maxFontSizeMultiplier={1.3}
              selectable={false}
            >
              {title}
            </StyledText>
          ) : null}
          <OnPicture>{caption}</OnPicture>
        </View>
        {props.backedCross && <View style={[cross, styles.disc]} />}
        <CloseCross onPress={close} color={props.crossColor} style={cross} />
        {props.corner ? <View style={styles.corner}>{props.corner}</View> : null}
      </FlingHeader>
      <ModalScreenWrapper top={height}>{props.children}</ModalScreenWrapper>
      {props.overlay}
    </View>
  );
}

const usualSides = StyleSheet.create({ cross: { left: 23 }, logo: { right: 20 } });
const mirroredSides = StyleSheet.create({ cross: { right: 23 }, logo: { left: 20 } });

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'none' },
  blank: { alignItems: 'center', justifyContent: 'center' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black', opacity: 0.3 },
  logo: { position: 'absolute', top: 40, width: 42, height: 42 },
  foot: { position: 'absolute', left: 10, right: 10, alignItems: 'center' },
  cross: { position: 'absolute', top: 43 },
  disc: { width: 38, height: 38, margin: 3, borderRadius: 19, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  corner: { position: 'absolute', top: 43, right: 13 },
});
