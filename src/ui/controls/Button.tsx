import type { ComponentProps, ReactNode } from 'react';
import { type DimensionValue, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { clamp } from 'react-native-reanimated';
import { audioClick3 } from '@/core/sounds';
import { Ground } from '@/core/theme/Ground';
import type { Gradient, StyledTheme } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { LinearGradient } from '@/device/views/LinearGradient';
import { meanColor } from '@/model/colors';
import { SpinnerInPlace } from '@/ui/feedback/SpinnerInPlace';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { Touchable } from './Touchable';

type Colors = StyledTheme['colors'];
type Paint = { textColor?: string; buttonColor?: string; gradients?: Gradient };

/** Each writes in white, unless it names another colour. */
const kinds = {
  primary: ({ gradientPrimary }) => ({ gradients: gradientPrimary }),
  accent: ({ purple, pink }) => ({ gradients: [purple, pink] }),
  warm: ({ pink, orange }) => ({ gradients: [pink, orange] }),
  gold: ({ gradientGold, dark }) => ({ gradients: gradientGold, textColor: dark }),
  solid: ({ primary }) => ({ buttonColor: primary }),
  purple: ({ purple }) => ({ buttonColor: purple }),
  blue: ({ blue }) => ({ buttonColor: blue }),
  danger: ({ red }) => ({ buttonColor: red }),
  plain: ({ gray }) => ({ buttonColor: gray }),
} satisfies Record<string, (colors: Colors) => Paint>;

export type ButtonKind = keyof typeof kinds;

export type ButtonProps = {
  /** The paint. Colours given beside it go before its own. */
  kind?: ButtonKind;
  title?: string;
  /** Drawn before the title. */
  icon?: ReactNode;
  /** The content when there is no title. */
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** A spinner stands for the content, the size stays, and presses are ignored. */
  loading?: boolean;
  textColor?: string;
  buttonColor?: string;
  borderColor?: string;
  /** Replaces `buttonColor` and `borderColor`. */
  gradients?: Gradient;
  /** Of a gradient button. */
  opacity?: number;
  /** The button grows beyond it when its text does. */
  height?: number;
  width?: DimensionValue;
  borderRadius?: number;
  padding?: number;
  paddingLeft?: number;
  paddingRight?: number;
  'aria-label'?: string;
};

const LINE_HEIGHT = 24;
const across = { start: { x: 0.1, y: 0.2 }, end: { x: 1, y: 0.2 } };

function shapeOf({
  height = 44,
  borderRadius = 24,
  padding = 10,
  paddingLeft = 14,
  paddingRight = 14,
}: ButtonProps): ViewStyle {
  // A low button gives up padding rather than growing around one line of text.
  const paddingVertical = clamp((height - LINE_HEIGHT) / 2, 0, padding);
  return { minHeight: height, borderRadius, paddingVertical, paddingLeft, paddingRight };
}

function paintOf({ kind, textColor, buttonColor, gradients }: ButtonProps, colors: Colors): Paint {
  const usual: Paint = kind ? { textColor: colors.white, ...kinds[kind](colors) } : {};
  const fill = buttonColor || gradients ? { buttonColor, gradients } : usual;
  return { ...fill, textColor: textColor ?? usual.textColor };
}

export function Button(props: ButtonProps) {
  const { onPress, disabled = false, loading, borderColor, opacity, width } = props;
  const { colors } = useTheme();
  const { textColor, buttonColor, gradients } = paintOf(props, colors);
  const shape = shapeOf(props);

  function press() {
    if (!onPress || loading) return;
    audioClick3();
    onPress();
  }

  const content = (
    <SpinnerInPlace loading={loading} color={textColor}>
      <Content {...props} textColor={textColor} />
    </SpinnerInPlace>
  );
  const touch = {
    onPress: press,
    disabled,
    activeOpacity: 0.7,
    'aria-busy': loading,
    'aria-label': props['aria-label'] ?? (loading ? props.title : undefined),
  };
  if (gradients) {
    return (
      <Touchable {...touch} style={{ width, borderRadius: shape.borderRadius }}>
        <LinearGradient
          colors={gradients}
          {...across}
          style={[styles.box, shape, { opacity: opacity ?? (disabled ? 0.5 : 1) }]}
        >
          <Ground color={meanColor(gradients)}>{content}</Ground>
        </LinearGradient>
      </Touchable>
    );
  }
  const paint = {
    backgroundColor: disabled ? colors.gray : buttonColor,
    borderColor,
    borderWidth: borderColor ? 1 : 0,
  };
  return (
    <Touchable {...touch} style={[styles.box, shape, paint, { width, gap: 6 }]}>
      <Ground color={paint.backgroundColor}>{content}</Ground>
    </Touchable>
  );
}

function Content({ title, icon, children, disabled, textColor }: ButtonProps) {
  const { colors } = useTheme();
  if (!title) return children;
  return (
    <Row wrap="nowrap" style={styles.yielding}>
      {icon}
      <StyledText
        weight={600}
        align="center"
        color={disabled ? colors.white : textColor}
        style={styles.yielding}
      >
        {title}
      </StyledText>
    </Row>
  );
}

type Motion = Pick<ComponentProps<typeof Animated.View>, 'entering' | 'exiting'>;

export function ReanimatedButton({ entering, exiting, width, ...button }: ButtonProps & Motion) {
  return (
    <Animated.View entering={entering} exiting={exiting} style={{ width }}>
      <Button {...button} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  yielding: { flexShrink: 1 },
});
