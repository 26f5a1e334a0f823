import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Gradient } from '@/core/theme/themes';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  title: string;
  /** Stands between the title and the text. */
  emblem?: ReactNode;
  text: string;
  /** Stands under the text. */
  choice?: ReactNode;
  border?: Gradient;
  children: ReactNode;
};

/** The frame of a dialog that sells something. On a small screen all but its children scroll. */
export function SpendDialog({ title, emblem, text, choice, border, children }: Props) {
  return (
    <PaperModal borderGradients={border}>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.column}>
        <DialogTitle size={22} weight={700} align="center">
          {title}
        </DialogTitle>
        {emblem}
        <StyledText align="center">{text}</StyledText>
        {choice}
      </ScrollView>
      {children}
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  scroller: { alignSelf: 'stretch', marginBottom: 16 },
  column: { alignItems: 'center', gap: 16, paddingTop: 5 },
});
