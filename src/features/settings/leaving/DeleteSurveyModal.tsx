import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { DeleteReason } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { AppearChip } from '@/ui/controls/AppearChip';
import { Button } from '@/ui/controls/Button';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { usePermanentlyDelete } from './usePermanentlyDelete';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    DeleteSurveyModal: undefined;
  }
}

const labels: Record<DeleteReason, TextKey> = {
  CostTooMuch: 'Costs too much',
  CustomerServicePoor: 'Customer service is poor',
  FoundSomeone: 'Found someone',
  NoLongerNeed: 'No longer need it',
  Other: 'Other',
  QualityWasPoor: 'Quality was poor',
  TooFewMatches: 'Too few matches',
  TooFewPeople: 'Too few people',
  TooManyAds: 'Too many ads',
};

const reasons: DeleteReason[] = [
  ...Object.values(DeleteReason).filter((reason) => reason !== 'Other'),
  'Other',
];

export function DeleteSurveyModal() {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  const [permanentlyDelete, deleting] = usePermanentlyDelete();
  const [reason, setReason] = useState<DeleteReason>();
  const [text, setText] = useState('');
  const scroller = useRef<ScrollView>(null);

  function chooseReason() {
    Keyboard.dismiss();
    chooseFrom(t('Delete reason'), reasons, (value) => t(labels[value]), setReason);
  }

  return (
    <PaperModal>
      <Col rowGap={16} style={styles.yielding}>
        <DialogTitle>{t("Tell us why you're leaving")}</DialogTitle>
        <AppearChip chipColor={reason ? undefined : colors.gray} onEdit={chooseReason}>
          {t(reason ? labels[reason] : 'Select a reason for deleting')}
        </AppearChip>
        <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" style={styles.field}>
          <StyledTextInput
            mode="flat"
            multiline
            numberOfLines={4}
            disableFullscreenUI
            aria-label={t('Write some feedback')}
            label={t('Write some feedback')}
            backgroundColor={paperBg}
            value={text}
            onChangeText={setText}
            onContentSizeChange={() => scroller.current?.scrollToEnd()}
          />
        </ScrollView>
        <Button
          title={t('Delete now')}
          loading={deleting}
          width="100%"
          gradients={[colors.red, colors.orange]}
          textColor={colors.white}
          onPress={() => permanentlyDelete(reason, text)}
        />
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  yielding: { flexShrink: 1 },
  field: { width: '100%', maxHeight: 150, flexGrow: 0 },
});
