import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import PhoneIcon from 'react-native-heroicons/solid/PhoneIcon';
import { useTheme } from '@/core/theme/useTheme';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';

/** The frame of the two steps that confirm a phone number. */
export function PhoneDialog({ title, children }: { title: string; children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <PaperModal>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
        contentContainerStyle={styles.rows}
      >
        <Row wrap="nowrap" colGap={10}>
          <ReadableIcon Icon={PhoneIcon} size={32} color={colors.blue} />
          <DialogTitle style={styles.title}>{title}</DialogTitle>
        </Row>
        {children}
      </ScrollView>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  scroller: { width: '100%', flexGrow: 0 },
  rows: { gap: 20 },
  title: { flex: 1 },
});
