/** Android takes leaving views away by itself. */
export function letViewsLeave() {}
