import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Gradient } from '@/core/theme/themes';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  title: string;
  /** Stands between the title and the text. */
  emblem?: ReactNode;
  text: string;
  border?: Gradient;
  children: ReactNode;
};

/** The frame of a dialog that sells something. On a small screen the pitch scrolls, and the prices stay in view. */
export function SpendDialog({ title, emblem, text, border, children }: Props) {
  return (
    <PaperModal borderGradients={border}>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.column}>
        <DialogTitle size={22} weight={700} align="center">
          {title}
        </DialogTitle>
        {emblem}
        <StyledText align="center">{text}</StyledText>
      </ScrollView>
      <Col padding={0} alignItems="center">
        {children}
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  scroller: { alignSelf: 'stretch', marginBottom: 16 },
  column: { alignItems: 'center', gap: 16, paddingTop: 5 },
});
