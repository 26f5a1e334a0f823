import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ME } from '@/api/main/me';
import type { MeProfile } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { showError, ToastPosition } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useUpdateProfile } from '@/features/profile/useUpdateProfile';
import { Button } from '@/ui/controls/Button';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Pending } from '@/ui/feedback/Pending';
import { Row } from '@/ui/layout/Row';
import { Paper } from '@/ui/surfaces/Paper';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { normalizeName, objectionToNames } from './rules';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    NameModal: undefined;
  }
}

export function NameModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { profile, error, refetch } = useProfile();
  return (
    <PaperModal>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.body} contentContainerStyle={styles.rows}>
        <DialogTitle color={colors.pink}>{t('Name')}</DialogTitle>
        {profile ? <NameForm profile={profile} /> : <Pending error={error} onRetry={refetch} />}
      </ScrollView>
    </PaperModal>
  );
}

function NameForm({ profile }: { profile: MeProfile }) {
  const { t } = useLocale();
  const close = useClose();
  const [updateProfile] = useUpdateProfile();
  const [attempt, saving] = useOneAtATime();
  const [first, setFirst] = useState(profile.firstName ?? '');
  const [last, setLast] = useState(profile.lastName ?? '');
  const [objection, setObjection] = useState<string>();

  async function handleSave() {
    const names = { firstName: normalizeName(first), lastName: normalizeName(last) };
    const broken = objectionToNames(names.firstName, names.lastName);
    setObjection(broken);
    if (broken) return;
    await updateProfile(names, {
      success: 'Updated profile successfully!',
      refetch: [ME],
      onSuccess: close,
      onError: (error) => showError(error, ToastPosition.TOP),
    });
  }

  return (
    <>
      <NameField label={t('First name')} value={first} onChangeText={setFirst} />
      <NameField label={t('Last name')} value={last} onChangeText={setLast} />
      {objection && <ErrorAlert error={objection} />}
      <Row justifyContent="flex-end" colGap={10}>
        <Button kind="plain" title={t('Cancel')} onPress={close} />
        <Button kind="accent" title={t('Save')} loading={saving} onPress={() => attempt(handleSave)} />
      </Row>
    </>
  );
}

function NameField(props: { label: string; value: string; onChangeText: (name: string) => void }) {
  const { paperBg } = useTheme();
  return (
    <Paper padding={0}>
      <StyledTextInput {...props} aria-label={props.label} autoCapitalize="words" backgroundColor={paperBg} />
    </Paper>
  );
}

const styles = StyleSheet.create({ body: { width: '100%', flexGrow: 0 }, rows: { gap: 12 } });
