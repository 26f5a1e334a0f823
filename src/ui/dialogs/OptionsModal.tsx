import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BORDER_RADIUS, SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { hapticImpactLight } from '@/device/system/haptics';
import { chipEnumAsString } from '@/model/member/labels';
import { Row } from '@/ui/layout/Row';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';

export type Option = {
  text: string;
  icon?: ReactNode;
  /** Runs at once, while the list closes. */
  onPress: () => void;
  /** `onPress` opens another dialog, or a screen, and waits until the list is nearly gone. */
  opensDialog?: boolean;
};

type Props = {
  title?: string;
  options: Option[];
  /** The texts are enum values, shown by their labels. */
  chipEnums?: boolean;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    OptionsModal: Props;
  }
}

const NEXT_DIALOG_DELAY = 300;

export function OptionsModal({ title, options, chipEnums }: Props) {
  const { t } = useLocale();
  const close = useClose();

  function choose({ onPress, opensDialog }: Option) {
    if (!close()) return;
    hapticImpactLight();
    if (opensDialog) setTimeout(onPress, NEXT_DIALOG_DELAY);
    else onPress();
  }

  return (
    <PaperModal>
      {title ? <DialogTitle style={styles.title}>{title}</DialogTitle> : null}
      <ScrollView persistentScrollbar style={styles.list} contentContainerStyle={styles.rows}>
        {options.map((option, place) => (
          <PaperTouch
            key={place}
            borderRadius={BORDER_RADIUS}
            style={styles.row}
            onPress={() => choose(option)}
          >
            <Row width="100%" wrap="nowrap" colGap={10}>
              {option.icon}
              <StyledText weight={600} style={styles.text}>
                {chipEnums ? chipEnumAsString(option.text, t) : option.text}
              </StyledText>
            </Row>
          </PaperTouch>
        ))}
      </ScrollView>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  title: { width: '100%', marginBottom: 12 },
  list: { width: '100%', maxHeight: 400, flexGrow: 0 },
  rows: { gap: SPACING },
  // The list would clip a focus ring around the row.
  row: { minHeight: 44, justifyContent: 'center', outlineOffset: -2 },
  // All the room beside the icon, which else would shrink next to a long text.
  text: { flex: 1 },
});
