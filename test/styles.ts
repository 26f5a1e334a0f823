// jsdom computes a style by trying every rule on every ancestor, which took nearly half of the tests' time.
// Queries by role and presses ask for three properties only, so these are looked up directly.
const wholeStyle = window.getComputedStyle;

function declared(element: Element, property: string) {
  let value = '';
  for (const sheet of document.styleSheets) {
    for (const { style, selectorText } of sheet.cssRules as Iterable<CSSStyleRule>) {
      const candidate = style?.getPropertyValue(property);
      if (candidate && element.matches(selectorText)) value = candidate;
    }
  }
  return (element as HTMLElement).style.getPropertyValue(property) || value;
}

const visibility = (element: Element | null): string =>
  element ? declared(element, 'visibility') || visibility(element.parentElement) : 'visible';

window.getComputedStyle = (element) => {
  function read(name: string): unknown {
    if (name === 'getPropertyValue') return read;
    if (name === 'visibility') return visibility(element);
    if (name === 'pointerEvents') return declared(element, 'pointer-events');
    // A copy has no ancestors, and still the display of its kind.
    if (name === 'display')
      return declared(element, name) || wholeStyle(element.cloneNode() as Element).display;
    const style = wholeStyle(element);
    return Reflect.get(style, name) ?? style.getPropertyValue(name);
  }
  return new Proxy({} as CSSStyleDeclaration, { get: (_, name: string) => read(name) });
};
