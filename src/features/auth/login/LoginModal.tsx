/*
 * Collects a name and a password and hands them to the login hook, which owns the rest of the
 * sign-in. Submitting from the button or from the password field calls the same function. While
 * the hook is checking, the captcha is drawn and its result goes back to the hook, which tells
 * through its flags when the button should spin.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { Touchable } from '@/ui/controls/Touchable';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { StyledLink } from '@/ui/text/StyledLink';
import { AccountNameField } from './AccountNameField';
import { Captcha } from './Captcha';
import { PasswordEye } from './PasswordEye';
import { usePasswordLogin } from './usePasswordLogin';

/**
 * The dialog takes no props: whoever opens it gives only its name.
 */
declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    LoginModal: undefined;
  }
}

export function LoginModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [passwordShown, setPasswordShown] = useState(false);
  // Lets the name field's next key move the focus to the password. The ref is null until that
  // field is mounted, hence the optional call.
  const passwordField = useRef<TextInput>(null);
  // Submit is given no values of its own; the hook gets the current text at each render.
  const { submit, sending, checking, captchaVersion, endCheck } = usePasswordLogin(username, password);

  // Taps are handled while the keyboard is open, so one press on the button is enough and isn't
  // spent on closing the keyboard. The captcha stands outside the scroll view and is mounted only
  // while a check runs.
  return (
    <PaperModal borderGradients={colors.gradientPrimary}>
      <ScrollView style={styles.body} contentContainerStyle={styles.rows} keyboardShouldPersistTaps="handled">
        <AccountNameField
          value={username}
          onChangeText={setUsername}
          enterKeyHint="next"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <View style={styles.password}>
          <StyledTextInput
            ref={passwordField}
            label={t('Password')}
            aria-label={t('Password')}
            value={password}
            onChangeText={setPassword}
            secureTextEntry={!passwordShown}
            autoComplete="current-password"
            autoCapitalize="none"
            autoCorrect={false}
            enterKeyHint="go"
            blurOnSubmit={false}
            onSubmitEditing={submit}
            contentStyle={styles.beforeEye}
          />
          <PasswordEye shown={passwordShown} crossed={!passwordShown} onChange={setPasswordShown} />
        </View>
        <Touchable onPress={() => openModal('ForgotPasswordModal')} style={styles.forgot}>
          <StyledLink style={styles.link}>{t('Forgot password?')}</StyledLink>
        </Touchable>
        <Button
          kind="primary"
          textColor="#FFF"
          title={t('Sign me in!')}
          loading={sending || checking}
          width="100%"
          height={50}
          onPress={submit}
        />
      </ScrollView>
      {checking && <Captcha version={captchaVersion} onEnd={endCheck} />}
    </PaperModal>
  );
}

/**
 * The password's right padding keeps long text from running under the eye. The forgot link's
 * padding of 10 is undone by its margin of -10, which widens the press area without moving its
 * neighbours.
 */
const styles = StyleSheet.create({
  body: { width: '100%', flexGrow: 0 },
  rows: { gap: 20 },
  password: { justifyContent: 'center' },
  beforeEye: { paddingRight: 54 },
  forgot: { alignSelf: 'center', padding: 10, margin: -10 },
  link: { fontSize: 16, fontWeight: 600 },
});
