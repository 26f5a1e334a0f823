/** How much of the window's width the app takes. */
export const appWidth = (windowWidth: number) => windowWidth;
