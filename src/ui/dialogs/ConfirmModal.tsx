import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useClose } from '@/core/navigation/useClose';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { type DialogButtonLooks, DialogButtons } from './DialogButtons';

type Props = DialogButtonLooks & {
  title?: string;
  message?: string;
  /** Shown instead of `message`. */
  content?: ReactNode;
  /** Runs once the dialog has closed. */
  onConfirm: () => void;
  /** Runs once the dialog has closed, and only for its own button. */
  onCancel?: () => void;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ConfirmModal: Props;
  }
}

export function ConfirmModal({ title, message, content, onConfirm, onCancel, ...looks }: Props) {
  const close = useClose();
  return (
    <PaperModal>
      <Col style={styles.yielding}>
        {title ? <DialogTitle>{title}</DialogTitle> : null}
        <ScrollView style={styles.body}>{content ?? <StyledText>{message}</StyledText>}</ScrollView>
        <DialogButtons
          {...looks}
          onCancel={() => close.andThen(onCancel)}
          onConfirm={() => close.andThen(onConfirm)}
        />
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({ yielding: { flexShrink: 1 }, body: { width: '100%', flexGrow: 0 } });
