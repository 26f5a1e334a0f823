// What a browser is told of the page that it shows. A phone's app is no page.
export function setPageLanguage(_code: string) {}
export function setPageColor(_color: string) {}
