import { serverTexts } from '@/core/client/failures';
import { UNDEFINED_ERROR } from '@/core/toasts';

/** The texts that tell of any error value: none for a value that says nothing. */
export function errorTexts(error: unknown): string[] {
  if (!error) return [UNDEFINED_ERROR];
  if (typeof error === 'string') return [error];
  return serverTexts(error) ?? (error instanceof Error && error.message ? [error.message] : []);
}
