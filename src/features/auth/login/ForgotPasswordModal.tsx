/*
 * Asks the server to mail a password reset link and tells how that went. The hook keeps the typed
 * text, the local length complaint and the server's outcome, and the dialog only draws them. Both
 * the keyboard's send key and the button go through the same check before a request leaves.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RESET_PASSWORD } from '@/api/auth';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { track } from '@/core/telemetry/useAmplitude';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyledAlert } from '@/ui/feedback/StyledAlert';
import { Row } from '@/ui/layout/Row';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { isAccountName, tidyAccountName } from './accountName';
import { AccountNameField } from './AccountNameField';

/**
 * Undefined means that the dialog is opened by its name alone, without props.
 */
declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ForgotPasswordModal: undefined;
  }
}

function usePasswordReset() {
  const { lang } = useLocale();
  const [text, setText] = useState('');
  const [tooShort, setTooShort] = useState(false);
  // Success and failure share one object and replace each other whole, so a success message and an
  // error can't be shown together. The empty object means that there is no answer yet.
  const [outcome, setOutcome] = useState<{ sent?: boolean; error?: unknown }>({});

  const [resetPassword, sending] = useAction(RESET_PASSWORD, {
    onSuccess() {
      track('password_reset_sent', {});
      setOutcome({ sent: true });
    },
    logAs: 'got an error: ',
    onError: (error) => setOutcome({ error }),
  });

  // Typing takes back the length complaint only. A server error or a success message stays until
  // the next request is sent.
  function type(typed: string) {
    setText(typed);
    setTooShort(false);
  }
  function send() {
    // The check is made on the raw text, and nothing is sent when it fails. For example, " ma"
    // counts as too short.
    if (!isAccountName(text)) return setTooShort(true);
    // Clears the last answer first, so an old error doesn't stand beside the new attempt.
    setOutcome({});
    // Sends the tidied name while the field keeps what was typed: " maya" goes out as "maya".
    void resetPassword({ email: tidyAccountName(text), lang });
  }
  return { text, type, send, sending, tooShort, ...outcome };
}

export function ForgotPasswordModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const close = useClose();
  const { text, type, send, sending, tooShort, sent, error } = usePasswordReset();

  return (
    <PaperModal borderGradients={colors.gradientPrimary}>
      <ScrollView style={styles.body} contentContainerStyle={styles.rows} keyboardShouldPersistTaps="handled">
        <DialogTitle>{t('Forgot password?')}</DialogTitle>
        <StyledText>{t('Here you can request a password reset link to be sent to your email.')}</StyledText>
        <AccountNameField value={text} onChangeText={type} enterKeyHint="send" onSubmitEditing={send} />
        {error ? <ErrorAlert error={error} /> : null}
        {tooShort && <ErrorAlert error="Please enter minimum 3 characters" />}
        {sent && (
          <StyledAlert severity="success">
            <StyledText color={colors.white}>
              {t(
                'An email has been sent! Please check your inbox and click on the link to reset your password.',
              )}
            </StyledText>
          </StyledAlert>
        )}
        <Row wrap="nowrap" justifyContent="center" colGap={10}>
          <Button kind="plain" title={t('Close')} height={40} onPress={close} />
          <Button
            kind="accent"
            title={t(sending ? 'Sending email...' : 'Reset password')}
            icon={sending && <Spinner size="small" color={colors.white} />}
            height={40}
            onPress={send}
          />
        </Row>
      </ScrollView>
    </PaperModal>
  );
}

const styles = StyleSheet.create({ body: { width: '100%', flexGrow: 0 }, rows: { gap: 20 } });
