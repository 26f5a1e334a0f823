import { useState } from 'react';
import { isEmailAddress, validatePassword } from '@/model/credentials';

/** An address and a new password as they are typed. It outlives its fields, which can be put away. */
export function useCredentials() {
  const [email, setEmail] = useState('');
  // Nothing until the field has been typed in or left: an untouched field is not told off.
  const [password, setPassword] = useState<string>();
  const [passwordShown, setPasswordShown] = useState(false);

  const newPassword = password ?? '';
  const emailValid = isEmailAddress(email);
  const passwordValid = validatePassword(newPassword).length === 0;

  return {
    email,
    newPassword,
    passwordShown,
    valid: emailValid && passwordValid,
    emailError: email !== '' && !emailValid,
    passwordError: password !== undefined && !passwordValid,
    setEmail,
    setPassword,
    leavePassword: () => setPassword((typed) => typed ?? ''),
    setPasswordShown,
  };
}

export type Credentials = ReturnType<typeof useCredentials>;
