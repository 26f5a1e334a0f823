import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import type { TextKey } from '@/model/translate';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { UploadRule } from './UploadRule';

export type UploadDialogHead = {
  title: TextKey;
  rules: { text: TextKey; important?: boolean }[];
};

type Props = UploadDialogHead & { children: ReactNode; failures: ReactNode };

/** The frame of a dialog that takes a file: its rules, its buttons, and what has gone wrong. */
export function UploadDialog({ title, rules, children, failures }: Props) {
  const { t } = useLocale();
  return (
    <PaperModal>
      <Col padding={5} style={styles.yielding}>
        <DialogTitle>{t(title)}</DialogTitle>
        {/* On a small screen the rules scroll, so that the buttons and a failure stay in view. */}
        <ScrollView persistentScrollbar style={styles.scroller} contentContainerStyle={styles.rows}>
          {rules.map((rule) => (
            <UploadRule key={rule.text} {...rule} />
          ))}
        </ScrollView>
        {children}
        {failures ? (
          <ScrollView style={[styles.scroller, styles.failures]} contentContainerStyle={styles.rows}>
            {failures}
          </ScrollView>
        ) : null}
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  yielding: { flexShrink: 1 },
  scroller: { width: '100%', flexGrow: 0 },
  failures: { flexShrink: 0, maxHeight: 120 },
  rows: { gap: 12 },
});
