import type { Maybe } from '@/model/maybe';
import { inEnglish } from '@/model/translate';

export const sanitizeInput = (text: string) => text.trim();

/** The hint under a text area. `where` names the field. */
export const textAreaHelperText = (text: Maybe<string>, max: number, where: string, t = inEnglish) =>
  text ? `${text.length} ${t('of')} ${max}` : `${t('Add up to')} ${max} ${t('characters in')} ${where}.`;
