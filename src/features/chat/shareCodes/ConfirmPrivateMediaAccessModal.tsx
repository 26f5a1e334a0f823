import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useUser } from '@/core/members/useUser';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { grantQuestion, useGrantPrivateMedia } from '@/features/profile/card/actions/useGrantPrivateMedia';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Row } from '@/ui/layout/Row';
import { useDialogWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';

/** `username` is the asker's. */
type Props = { username: string };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ConfirmPrivateMediaAccessModal: Props;
  }
}

export function ConfirmPrivateMediaAccessModal({ username }: Props) {
  const { t } = useLocale();
  const width = useDialogWidth();
  const close = useClose();
  const me = useMe();
  const { user: asker, loading, error, refetch } = useUser(username);
  const { grant } = useGrantPrivateMedia(me?.username ?? '');

  async function confirm() {
    if (asker && (await grant(asker._id)) && close()) closeAllModals();
  }

  return (
    <Paper width={width} padding={15} borderRadius={15} rowGap={12} alignItems="stretch">
      <DialogTitle>{t(grantQuestion.title)}</DialogTitle>
      <StyledText>{t(grantQuestion.message)}</StyledText>
      {!asker && !loading && <ErrorAlert error={error ?? 'User not found'} onRetry={refetch} />}
      <Row justifyContent="flex-end" colGap={10}>
        <Button kind="plain" title={t('Cancel')} onPress={close} />
        <Button kind="accent" title={t('Confirm')} disabled={!asker || !me} onPress={confirm} />
      </Row>
    </Paper>
  );
}
