/** Gives the text for an English key in the current language. */
export type Translate = (key: string) => string;

export const inEnglish: Translate = (key) => key;
