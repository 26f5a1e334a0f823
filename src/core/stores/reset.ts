const resets: (() => void)[] = [];

/** For whatever a module holds in memory: `reset` makes it as it is at the app's first start. */
export const onReset = (reset: () => void) => void resets.push(reset);

/** The test beds call this after every test. */
export const resetStores = () => resets.forEach((reset) => reset());
