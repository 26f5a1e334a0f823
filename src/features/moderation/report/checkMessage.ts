import { translate } from '@/core/language/translations';

const MIN_MESSAGE_LENGTH = 10;
export const MAX_MESSAGE_LENGTH = 500;

const naming = (bound: number, text: string) => translate(text).replace('{{1}}', String(bound));

/** The typed text as it is sent, with its runs of white space folded; or why it cannot be sent. */
export function checkMessage(typed: string): { message: string } | { objection: string } {
  const message = typed.trim().replace(/\s{2,}/g, ' ');
  if (message.length < MIN_MESSAGE_LENGTH)
    return { objection: naming(MIN_MESSAGE_LENGTH, 'Too short message. Minimum {{1}} characters required.') };
  if (message.length > MAX_MESSAGE_LENGTH)
    return { objection: naming(MAX_MESSAGE_LENGTH, 'Too long message. Maximum {{1}} characters allowed.') };
  return { message };
}
