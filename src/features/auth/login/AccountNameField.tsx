/*
 * Draws the account name input that the login and password reset dialogs share. The caller's props
 * are spread last, so they can replace any default set before them.
 */
import type { ComponentProps } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';

export function AccountNameField(props: ComponentProps<typeof StyledTextInput>) {
  const { t } = useLocale();
  const label = t('Email address or username');
  return (
    <StyledTextInput
      label={label}
      aria-label={label}
      autoComplete="username"
      autoCapitalize="none"
      autoCorrect={false}
      inputMode="email"
      blurOnSubmit={false}
      {...props}
    />
  );
}
