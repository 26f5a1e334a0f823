/** The stand-in server serves the page itself. */
export const standInDomain = location.host;
