/** Whether a text holds only letters of any script, digits, spaces, line feeds and plain punctuation. */
export const matchText = (text: string) => /^[\p{L}\p{M}0-9\n !&'*+,\-.:?_]+$/u.test(text);
