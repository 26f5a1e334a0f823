import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import type { TextKey } from '@/model/translate';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';

/** A title over content that scrolls. */
export function GroupDialog({ title, children }: { title: TextKey; children?: ReactNode }) {
  const { t } = useLocale();
  return (
    <PaperModal>
      <DialogTitle style={styles.title}>{t(title)}</DialogTitle>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  title: { width: '100%', marginBottom: 12 },
  scroller: { width: '100%', flexGrow: 0 },
  content: { gap: 12 },
});
