/** By it screen readers choose their voice, and browsers whether to offer a translation. */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code;
}

/** The browser's own bar takes this colour on a phone. */
export function setPageColor(color: string) {
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', color);
}
