import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { ReactionValue } from '@/api/enums';
import { useClose } from '@/core/navigation/useClose';
import { audioClick3, audioPopup } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { reactions } from '@/model/reactions';
import { colonsToEmoji } from '@/model/text/emoji';
import { Touchable } from '@/ui/controls/Touchable';
import { Row } from '@/ui/layout/Row';
import { useDialogWidth, useIsNarrow } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  /** Gets the reaction's colon code. */
  onReaction: (code: string) => void;
  selected?: ReactionValue | null;
  title?: string;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ReactionModal: Props;
  }
}

export function ReactionModal({ onReaction, selected, title }: Props) {
  const { screenBg } = useTheme();
  const close = useClose();
  const width = useDialogWidth();
  const emojiSize = useIsNarrow() ? 26 : 30;
  useEffect(() => audioPopup(), []);

  function react(code: string) {
    if (!close()) return;
    hapticImpactLight();
    audioClick3();
    onReaction(code);
  }

  return (
    <Paper width={width} borderRadius={15} backgroundColor={screenBg} rowGap={5}>
      {title ? (
        <DialogTitle size={20} weight={900} align="center">
          {title}
        </DialogTitle>
      ) : null}
      <Row width="100%" wrap="nowrap" colGap={0}>
        {reactions.map(({ value, code }) => (
          <Touchable
            key={value}
            aria-current={value === selected}
            style={[styles.reaction, value === selected && styles.selected]}
            onPress={() => react(code)}
          >
            <StyledText size={emojiSize} allowFontScaling={false}>
              {colonsToEmoji(code)}
            </StyledText>
          </Touchable>
        ))}
      </Row>
    </Paper>
  );
}

const styles = StyleSheet.create({
  reaction: { flex: 1, alignItems: 'center', paddingVertical: 6 },
  selected: { transform: [{ scale: 1.4 }], zIndex: 1 },
});
