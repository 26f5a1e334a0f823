/** An e-mail address or username without stray white space. */
export const tidyAccountName = (text: string) => text.trim().replace(/\s{2,}/g, ' ');

export const isAccountName = (text: string) => tidyAccountName(text).length >= 3;
