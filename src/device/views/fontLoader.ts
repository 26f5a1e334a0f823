/** Android waits for a font by itself. */
export function registerFontLoader() {}
