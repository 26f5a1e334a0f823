// However deep a member goes, the app holds two entries of a browser's history: the one it stands on,
// and one beneath. A step back onto that one is a press of the back button.

const STANDING = 'standing';
const BENEATH = 'beneath';

/** Undefined until the app shows its first one: the address it was opened by must be read first. */
let address: string | undefined;
let returning = false;

const isStanding = () => history.state === STANDING;

/** Makes sure that the next press of the back button reaches the app. */
export function standOnOwnEntry() {
  if (returning) return;
  const shown = new URL(address ?? location.href, location.href).href;
  if (!isStanding()) {
    history.replaceState(BENEATH, '', '/');
    history.pushState(STANDING, '', shown);
  } else if (shown !== location.href) {
    history.replaceState(STANDING, '', shown);
  }
}

export const currentAddress = () => location.pathname;

export function showAddress(path: string) {
  address = path;
  standOnOwnEntry();
}

/** A press that the app doesn't take leaves the site. */
export function onBackButton(takesPress: () => boolean) {
  window.addEventListener('popstate', () => {
    if (isStanding()) {
      returning = false;
      return standOnOwnEntry();
    }
    // A "#" typed into the address bar makes a third entry, which is no press.
    if (history.state !== BENEATH) return history.back();
    returning = true; // Also during the press, which may change the address.
    returning = takesPress();
    // Not a new entry: browsers skip those that a page adds without a touch in between.
    history.go(returning ? 1 : -1);
  });
  // The page can come back from another site as it was left, on the entry beneath.
  window.addEventListener('pageshow', ({ persisted }) => persisted && standOnOwnEntry());
}
