import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { SlideInLeft, SlideInRight, SlideOutLeft, SlideOutRight } from 'react-native-reanimated';
import { SET_EMAIL_AUTH, SET_GOOGLE_AUTH } from '@/api/auth';
import { askGoogle, showSignInError } from '@/core/askGoogle';
import { runAction, useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import { EmailButton, GoogleButton } from '@/features/auth/login/ContinueButtons';
import { Button } from '@/ui/controls/Button';
import { StyledText } from '@/ui/text/StyledText';
import { CredentialFields } from './account/CredentialFields';
import { type Credentials, useCredentials } from './account/useCredentials';
import { SignupStep } from './frame/SignupProgressBar';
import { Question, StepFrame } from './frame/StepFrame';
import { StepLink } from './frame/StepLink';
import { type StepProps, useSignupStep } from './frame/useSignupStep';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupAuthScreen: StepProps;
  }
}

/** A member who began with Join chooses how to sign in from now on. */
export function SignupAuthScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const credentials = useCredentials();
  const [byEmail, setByEmail] = useState(false);

  return (
    <StepFrame progress={{ step: SignupStep.Photos }} heading={t('Lets secure your account.')} ignoresBack>
      {byEmail ? (
        <EmailForm userId={userId} credentials={credentials} onLeave={() => setByEmail(false)} />
      ) : (
        <Methods userId={userId} onEmail={() => setByEmail(true)} />
      )}
    </StepFrame>
  );
}

function Methods({ userId, onEmail }: { userId: string; onEmail: () => void }) {
  const { t } = useLocale();
  const client = useApolloClient();
  const { record, goTo } = useSignupStep(userId);
  const [attempt] = useOneAtATime();

  async function continueWithGoogle() {
    const token = await askGoogle('Google login failed');
    if (!token) return;
    if (!(await runAction(client, SET_GOOGLE_AUTH, { token, userId }, { onError: showSignInError }))) return;
    useAuthStore.getState().setSignupProcessType('social');
    goTo('SignupBasicScreen', 'signup_auth_google_set');
  }

  function chooseEmail() {
    record('signup_auth_email_tapped');
    onEmail();
  }

  return (
    <Animated.View entering={SlideInLeft} exiting={SlideOutLeft} style={styles.panel}>
      <Question>{t('Select which type of authentication you would like to use.')}</Question>
      <StyledText size={18}>{t('Use this to log in to your account in the future.')}</StyledText>
      <GoogleButton onPress={() => attempt(continueWithGoogle)} />
      <EmailButton onPress={chooseEmail} />
    </Animated.View>
  );
}

type EmailFormProps = { userId: string; credentials: Credentials; onLeave: () => void };

function EmailForm({ userId, credentials, onLeave }: EmailFormProps) {
  const { t } = useLocale();
  const { textColor } = useTheme();
  const { goTo } = useSignupStep(userId);
  const [setEmailAuth, setting] = useAction(SET_EMAIL_AUTH, {
    onSuccess: () => goTo('SignupBasicScreen', 'signup_auth_email_set'),
  });
  const { email, newPassword, valid } = credentials;

  function continueWithEmail() {
    if (valid) void setEmailAuth({ userId, email, newPassword });
  }

  return (
    <Animated.View entering={SlideInRight} exiting={SlideOutRight} style={styles.panel}>
      <CredentialFields credentials={credentials} onSubmit={continueWithEmail} />
      <Button
        kind="primary"
        title={t('Set this E-mail')}
        disabled={!valid}
        loading={setting}
        onPress={continueWithEmail}
      />
      <StepLink color={textColor} onPress={onLeave}>
        {t('Change authentication method')}
      </StepLink>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 20 } });
