/** Moves the device to a time zone, until the end of the test. */
export const { setTimeZone } = globalThis as unknown as { setTimeZone: (zone?: string) => void };

afterEach(() => setTimeZone());
