import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { ME, VERIFY_PHONE_NUMBER } from '@/api/main/me';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { currentMe } from '@/core/members/useMe';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { showError, showToast, ToastPosition } from '@/core/toasts';
import { Button } from '@/ui/controls/Button';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';
import { CODE_LENGTH, CodeField } from './CodeField';
import { PhoneDialog } from './PhoneDialog';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    SMSCodeModal: undefined;
  }
}

const tellVerified = () => showToast('Phone number verified by SMS code!', 'success');

export function SMSCodeModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const close = useClose();
  const [code, setCode] = useState('');
  const [verifyPhoneNumber, verifying] = useAction(VERIFY_PHONE_NUMBER, {
    refetch: [ME],
    awaitRefetch: true,
    onSuccess: leave,
    onError: (error) => showError(error, ToastPosition.TOP),
  });

  function leave() {
    if (close()) closeAllModals(tellVerified);
    else tellVerified();
  }

  async function verifyCode() {
    Keyboard.dismiss();
    const isVerified = () => currentMe(client)?.verifiedPhone === true;
    const wasVerified = isVerified();
    // A code works only once, so one whose answer got lost must not be asked for again.
    if (!(await verifyPhoneNumber({ code })) && !wasVerified && isVerified()) leave();
  }

  return (
    <PhoneDialog title={t('Enter SMS Code')}>
      <CodeField label={t('SMS code')} code={code} onChange={setCode} />
      {code.length === CODE_LENGTH ? (
        <Button kind="accent" loading={verifying} onPress={verifyCode}>
          <StyledText size={18} weight={600} color={colors.white}>
            {t('Verify code')}
          </StyledText>
        </Button>
      ) : (
        <CodeHelp />
      )}
    </PhoneDialog>
  );
}

function CodeHelp() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Col padding={0}>
      <StyledText size={18} weight={600} color={colors.gray}>
        {t('Enter the 6 digit code SMS code.')}
      </StyledText>
      <StyledText size={14} color={colors.gray}>
        {t(
          "If you didn't receive a code, try go back and check so that your phone number is correct. If you still didn't receive a code, try again in a few minutes.",
        )}
      </StyledText>
      <StyledText size={14} color={colors.gray}>
        {t(
          'For some countries the SMS service may be limited with certain restrictions which makes it impossible to receive SMS.',
        )}
      </StyledText>
    </Col>
  );
}
