/**
 * The address at which a build with `/kit` starts on a screen or dialog, with its sample parameters.
 * Texts replace those of the same name: `openApp({ as: 'maya', path: viewPath('PhotoModal', { type: 'private' }) })`.
 */
export const viewPath = (name: string, texts: Record<string, string> = {}) =>
  `/kit?${new URLSearchParams({ open: name, ...texts })}`;
