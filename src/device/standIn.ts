import Constants from 'expo-constants';

const fromEmulator = '10.0.2.2:4101';
const [host, metroPort] = (Constants.expoConfig?.hostUri ?? fromEmulator).split(':');

/** Where the stand-in server is looked for: `npm start` puts it on the port before Metro's. */
export const standInDomain = `${host}:${Number(metroPort) - 1}`;
