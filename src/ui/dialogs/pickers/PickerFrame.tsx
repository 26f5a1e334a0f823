import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { closeAllModals } from '@/core/navigation/dialogs';
import type { Gradient } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { DialogButtons } from '@/ui/dialogs/DialogButtons';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';

type Props = {
  title: string;
  titleColor?: string;
  saveGradients?: Gradient;
  onSave: () => void;
  children: ReactNode;
};

/** A dialog that picks one value. Both of its buttons close the dialogs beneath it too. */
export function PickerFrame({ title, titleColor, saveGradients, onSave, children }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();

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
        confirmButtonGradients={saveGradients ?? colors.gradientPrimary}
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
