import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client';
import { UNDEFINED_ERROR } from '@/core/toasts';

/** What a refusing server wrote: its list of errors, or plain text. */
function textsOfBody(body: string): string[] | undefined {
  try {
    const answer: { errors?: { message: string }[] } = JSON.parse(body);
    return answer.errors?.map(({ message }) => String(message));
  } catch {
    return body ? [body] : undefined;
  }
}

/** The texts that tell of any error value: none for a value that says nothing. */
export function errorTexts(error: unknown): string[] {
  if (!error) return [UNDEFINED_ERROR];
  if (typeof error === 'string') return [error];
  if (CombinedGraphQLErrors.is(error)) return error.errors.map(({ message }) => message);
  if (ServerError.is(error) || ServerParseError.is(error))
    return textsOfBody(error.bodyText) ?? [error.message];
  return error instanceof Error && error.message ? [error.message] : [];
}
