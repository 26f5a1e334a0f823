/** Whether a text has only letters of any script, digits, spaces, line feeds and plain punctuation. No view uses it. */
export const matchText = (text: string) => /^[\p{L}\p{M}0-9\n !&'*+,\-.:?_]+$/u.test(text);
