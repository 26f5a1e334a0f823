/** Phones put curly quotes, long dashes and joined dots in the place of what was typed. */
export const plainPunctuation = (text: string) =>
  text
    .replace(/[‘’‚‛]/g, "'")
    .replace(/[“”„‟]/g, '"')
    .replace(/[‐-―]/g, '-')
    .replaceAll('…', '...');
