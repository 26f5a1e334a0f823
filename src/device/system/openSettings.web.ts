/** No page may open a browser's settings. */
export const openSettings = async () => false;
