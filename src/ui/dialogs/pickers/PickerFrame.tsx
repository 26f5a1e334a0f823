import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { closeAllModals } from '@/core/navigation/dialogs';
import type { ButtonKind } from '@/ui/controls/Button';
import { DialogButtons } from '@/ui/dialogs/DialogButtons';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';

type Props = {
  title: string;
  titleColor?: string;
  saveKind?: ButtonKind;
  onSave: () => void;
  children: ReactNode;
};

/** A dialog that picks one value. Both of its buttons close the dialogs beneath it too. */
export function PickerFrame({ title, titleColor, saveKind = 'primary', onSave, children }: Props) {
  const { t } = useLocale();

  function save() {
    onSave();
    closeAllModals();
  }

  return (
    <PaperModal>
      <DialogTitle color={titleColor} style={styles.title}>
        {title}
      </DialogTitle>
      <ScrollView style={styles.body} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
      <DialogButtons
        confirmButtonText={t('Save')}
        confirmKind={saveKind}
        onConfirm={save}
        onCancel={() => closeAllModals()}
      />
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  title: { width: '100%' },
  body: { width: '100%', flexGrow: 0, marginVertical: 12 },
});
