const handlers: (() => boolean)[] = [];
let returning = false;

// The browser only tells of a step back within the page, so the first screen needs an entry before it.
if (!history.state) {
  history.replaceState({ outside: true }, '');
  history.pushState(null, '');
}

// In the capture phase, hence before the navigator, which would leave the screen.
window.addEventListener(
  'popstate',
  (event) => {
    if (returning || handlers.at(-1)?.()) {
      event.stopImmediatePropagation();
      returning = !returning;
      if (returning) history.forward();
    } else if (event.state?.outside) {
      event.stopImmediatePropagation();
      history.back();
    }
  },
  true,
);

export function onBack(handle: () => boolean) {
  handlers.push(handle);
  return () => void handlers.splice(handlers.indexOf(handle), 1);
}
