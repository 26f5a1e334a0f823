import { CombinedGraphQLErrors } from '@apollo/client';
import { useEffect } from 'react';
import { isUnauthorized, MISSING_TOKEN_MESSAGE } from '@/core/client/failures';
import { useLocale } from '@/core/language/useLocale';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useTheme } from '@/core/theme/useTheme';
import { translateIfKnown } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { StyledText } from '@/ui/text/StyledText';
import { errorTexts } from './errorTexts';
import { StyledAlert } from './StyledAlert';

type Props = { error?: unknown; onRetry?: () => unknown };

/** One red box for each message of an error; with `onRetry`, a button to try again below them. */
export function ErrorAlert({ error, onRetry }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const texts = errorTexts(error);
  const signedOut = CombinedGraphQLErrors.is(error) && texts.includes(MISSING_TOKEN_MESSAGE);

  useEffect(() => {
    if (signedOut) useAuthStore.getState().setAuthenticated(false);
  }, [signedOut]);

  // The member is being signed out, and the login screen is the answer.
  if (isUnauthorized(error)) return null;
  return (
    <>
      {texts.map((text, place) => (
        <StyledAlert key={place} severity="error">
          <StyledText color={colors.white}>{translateIfKnown(t, text)}</StyledText>
        </StyledAlert>
      ))}
      {onRetry && <Button kind="solid" title={t('Retry')} width="100%" onPress={onRetry} />}
    </>
  );
}
