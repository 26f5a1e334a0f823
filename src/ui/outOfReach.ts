/** Properties that keep touches, the keyboard's focus and screen readers out of a view. */
export const outOfReach = (out: boolean) => ({
  // Else Android has a native view for it only while it is hidden, and takes the screens in it apart at each change.
  collapsable: false,
  ...(out && { inert: true, 'aria-hidden': true }),
});
