import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { Button, StyleSheet, TextInput, View } from 'react-native';
import { LOGIN } from '@/api/auth';
import { startSession } from '@/core/client/session';
import { useAction } from '@/core/client/useAction';
import { APP_PLATFORM } from '@/core/constants';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { showToast } from '@/core/toasts';
import { useLocale } from '@/core/useLocale';

declare module '@/core/routes' {
  interface Routes {
    Login: undefined;
  }
}

export function PlainLoginPage() {
  const { t } = useLocale();
  const client = useApolloClient();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [login] = useAction(LOGIN, {
    async onSuccess({ login: { authenticated, token } }) {
      if (!authenticated || !token) return;
      await startSession(client, token);
      useAuthStore.getState().setAuthenticated(true);
    },
  });

  function signIn() {
    if (username.trim().length < 3) return showToast('Please enter your email address or username.', 'error');
    if (password.length < 6) return showToast('Please enter your password.', 'error');
    void login({
      args: { username, password, captcha: '', captchaVersion: 'v2', appPlatform: APP_PLATFORM },
    });
  }

  return (
    <View style={styles.page}>
      <TextInput placeholder={t('Email address or username')} onChangeText={setUsername} />
      <TextInput placeholder={t('Password')} secureTextEntry onChangeText={setPassword} />
      <Button title={t('Sign me in!')} onPress={signIn} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 20, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
