// jsdom computes a style by trying every rule on every ancestor, which took more than half of the tests' time.
// Queries by role and presses ask for three properties only, so these are looked up by the element's classes.
const wholeStyle = window.getComputedStyle;

type Declaration = { place: number; value: string; selector: string };
type Declarations = { byClass: Map<string, Declaration>; others: Declaration[] };

const allRules = () =>
  Array.from(document.styleSheets).flatMap(({ cssRules }) => Array.from(cssRules as Iterable<CSSStyleRule>));
const countRules = () =>
  Array.from(document.styleSheets).reduce((count, { cssRules }) => count + cssRules.length, 0);

let known = 0;
const found = new Map<string, Declarations>();

/** What the page's rules say of a property; of one class, the last word. Read anew once rules have come. */
function declarationsOf(property: string) {
  const count = countRules();
  if (count !== known) found.clear();
  known = count;

  const held = found.get(property);
  if (held) return held;
  const declarations: Declarations = { byClass: new Map(), others: [] };
  allRules().forEach(({ style, selectorText: selector }, place) => {
    const value = style?.getPropertyValue(property);
    if (!value) return;
    const [, name] = /^\.([\w-]+)$/.exec(selector) ?? [];
    if (name) declarations.byClass.set(name, { place, value, selector });
    else declarations.others.push({ place, value, selector });
  });
  found.set(property, declarations);
  return declarations;
}

function declared(element: Element, property: string) {
  const own = (element as HTMLElement).style.getPropertyValue(property);
  if (own) return own;
  const { byClass, others } = declarationsOf(property);
  const classes = element.getAttribute('class')?.split(' ') ?? [];
  const fitting = [
    ...classes.flatMap((name) => byClass.get(name) ?? []),
    ...others.filter(({ selector }) => element.matches(selector)),
  ];
  return fitting.reduce((last, it) => (it.place > last.place ? it : last), { place: -1, value: '' }).value;
}

const visibility = (element: Element | null): string =>
  element ? declared(element, 'visibility') || visibility(element.parentElement) : 'visible';

const kinds = new Map<string, string>();
/** How an element shows that no rule speaks of. A bare copy has no ancestors, and still the display of its kind. */
function displayOfKind({ localName }: Element) {
  const display = kinds.get(localName) ?? wholeStyle(document.createElement(localName)).display;
  kinds.set(localName, display);
  return display;
}

window.getComputedStyle = (element) => {
  function read(name: string): unknown {
    if (name === 'getPropertyValue') return read;
    if (name === 'visibility') return visibility(element);
    if (name === 'pointerEvents') return declared(element, 'pointer-events');
    if (name === 'display') return declared(element, name) || displayOfKind(element);
    const style = wholeStyle(element);
    return Reflect.get(style, name) ?? style.getPropertyValue(name);
  }
  return new Proxy({} as CSSStyleDeclaration, { get: (_, name: string) => read(name) });
};
