import { translate } from '@/core/language/translations';
import { fill } from '@/model/translate';

const MIN_MESSAGE_LENGTH = 10;
export const MAX_MESSAGE_LENGTH = 500;

/** The typed text as it is sent, with its runs of white space folded; or why it cannot be sent. */
export function checkMessage(typed: string): { message: string } | { objection: string } {
  const message = typed.trim().replace(/\s{2,}/g, ' ');
  if (message.length < MIN_MESSAGE_LENGTH)
    return {
      objection: fill(translate('Too short message. Minimum {{1}} characters required.'), MIN_MESSAGE_LENGTH),
    };
  if (message.length > MAX_MESSAGE_LENGTH)
    return {
      objection: fill(translate('Too long message. Maximum {{1}} characters allowed.'), MAX_MESSAGE_LENGTH),
    };
  return { message };
}
