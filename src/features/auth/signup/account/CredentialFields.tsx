import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { PasswordEye } from '@/features/auth/login/PasswordEye';
import { StepField } from '@/features/auth/signup/frame/StepField';
import { Question } from '@/features/auth/signup/frame/StepFrame';
import { StepNote } from '@/features/auth/signup/frame/StepNote';
import { StyledText } from '@/ui/text/StyledText';
import type { Credentials } from './useCredentials';

type Props = {
  credentials: Credentials;
  /** The keyboard's own key in the last field. */
  onSubmit: () => void;
};

export function CredentialFields({ credentials, onSubmit }: Props) {
  const { t } = useLocale();
  const { passwordShown } = credentials;
  const passwordField = useRef<TextInput>(null);
  const passwordRule = t('At least 10 characters, 1 digit and 1 uppercase character.');

  return (
    <>
      <Question>{t('What is your email address?')}</Question>
      <StepField
        value={credentials.email}
        onChangeText={credentials.setEmail}
        placeholder={t('Type your email')}
        inputMode="email"
        autoComplete="email"
        enterKeyHint="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      {credentials.emailError && <Complaint>{t('Invalid email address')}</Complaint>}

      <Question>{t('Select password')}</Question>
      <View style={styles.password}>
        <StepField
          ref={passwordField}
          value={credentials.newPassword}
          onChangeText={credentials.setPassword}
          onBlur={credentials.leavePassword}
          placeholder={t('Type a desired password')}
          secureTextEntry={!passwordShown}
          autoComplete="new-password"
          enterKeyHint="done"
          onSubmitEditing={onSubmit}
          style={styles.besideEye}
        />
        <PasswordEye shown={passwordShown} crossed={passwordShown} onChange={credentials.setPasswordShown} />
      </View>
      <StepNote>{passwordRule}</StepNote>
      <StepNote>
        {t(
          'Choose a strong password to protect your account. If you forget your password you can always reset it from the login screen.',
        )}
      </StepNote>
      {credentials.passwordError && <Complaint>{`${t('Password')}: ${passwordRule}`}</Complaint>}
    </>
  );
}

function Complaint({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <StyledText role="alert" color={colors.error}>
      {children}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  password: { justifyContent: 'center' },
  besideEye: { paddingRight: 50 },
});
