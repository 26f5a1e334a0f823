/** Properties that keep touches, the keyboard's focus and screen readers out of a view. */
export const outOfReach = (out: boolean) => (out ? { inert: true, 'aria-hidden': true } : {});
