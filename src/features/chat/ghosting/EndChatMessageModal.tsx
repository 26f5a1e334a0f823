import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { Button } from '@/ui/controls/Button';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';

type Props = { callback: (text: string) => void };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    EndChatMessageModal: Props;
  }
}

export function EndChatMessageModal({ callback }: Props) {
  const { t } = useLocale();
  const close = useClose();
  const [text, setText] = useState('');
  const title = t('Write a message');

  function save() {
    if (close()) callback(text);
  }

  return (
    <PaperModal>
      <Col padding={5}>
        <DialogTitle>{title}</DialogTitle>
        <StyledTextInput
          label={title}
          aria-label={title}
          multiline
          numberOfLines={4}
          value={text}
          onChangeText={setText}
          style={styles.field}
        />
        <Button kind="primary" title={t('Save')} width="100%" onPress={save} />
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({ field: { minHeight: 110, maxHeight: 160 } });
