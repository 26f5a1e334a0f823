import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import type { Glyph } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { StyledText } from '@/ui/text/StyledText';
import { Touchable } from './Touchable';

type Props = {
  buttonSize: number;
  iconSize: number;
  /** Of the disc alone. 0 counts as 1. */
  opacity?: number;
  onPress: () => void;
};

/** A selected button shows the vote that was given, and takes no press. */
type Selectable = Props & { selected?: boolean };

const kinds = {
  no: { label: 'No', glyph: { iconLib: 'FontAwesome6', iconName: 'xmark' } },
  yes: { label: 'Yes', glyph: { iconLib: 'Octicons', iconName: 'heart-fill' } },
  hotLike: { label: 'Hot Like', glyph: undefined },
} satisfies Record<string, { label: TextKey; glyph?: Glyph }>;

export const MatchNoButton = (props: Selectable) => <VoteButton kind="no" {...props} />;

export const MatchHotLikeButton = (props: Props) => <VoteButton kind="hotLike" {...props} />;

export function MatchYesButton({ votes, ...props }: Selectable & { votes?: number }) {
  const { colors } = useTheme();
  return (
    <VoteButton kind="yes" {...props}>
      {votes !== undefined && (
        <StyledText weight={600} color={props.selected ? colors.purple : 'white'} allowFontScaling={false}>
          {votes}
        </StyledText>
      )}
    </VoteButton>
  );
}

type VoteButtonProps = Selectable & { kind: keyof typeof kinds; children?: ReactNode };

function VoteButton({ kind, buttonSize, iconSize, opacity, selected, onPress, children }: VoteButtonProps) {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  const { label, glyph } = kinds[kind];
  const disc = { width: buttonSize, height: buttonSize, borderRadius: buttonSize };
  return (
    <Touchable aria-label={t(label)} disabled={selected} onPress={() => onPress()} style={disc}>
      <View style={[disc, { backgroundColor: selected ? colors.pink : paperBg, opacity: opacity || 1 }]} />
      <View style={styles.layer}>
        {glyph ? (
          <GradientIcon
            {...glyph}
            size={iconSize}
            gradients={selected ? ['white', 'white'] : colors.gradientPrimary}
          />
        ) : (
          <LottieAnimation
            animationName="hotlike"
            autoPlay
            loop={false}
            width={iconSize}
            height={iconSize}
            margin={-iconSize / 2}
          />
        )}
      </View>
      <View style={styles.layer}>
        <OnPicture>{children}</OnPicture>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
