import { NativeModules } from 'react-native';

// A debug build's code comes from Metro, and `npm start` puts the stand-in server on the port before.
const codeAddress: string | undefined = NativeModules.SourceCode?.getConstants().scriptURL;
const [, host = '10.0.2.2', metroPort = 4101] = /^http:\/\/([^/]+):(\d+)\//.exec(codeAddress ?? '') ?? [];

/** Where the stand-in server is looked for. A release build has none: passwords would go to a stranger's network. */
export const standInDomain: string = __DEV__ ? `${host}:${Number(metroPort) - 1}` : '';
