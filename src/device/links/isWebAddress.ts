/** Any other scheme could run a script, read a file or start another app. */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);
