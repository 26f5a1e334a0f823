import Constants from 'expo-constants';

const emulatorHost = '10.0.2.2';
const developerHost = Constants.expoConfig?.hostUri?.split(':')[0] ?? emulatorHost;

/** Where the stand-in server is looked for: on the machine that serves the app's code. */
export const standInDomain = `${developerHost}:4100`;
