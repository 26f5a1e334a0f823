import { NativeModules } from 'react-native';

// A debug build's code comes from Metro. A release build carries its own, and is taken to run in an emulator.
const codeAddress: string | undefined = NativeModules.SourceCode?.getConstants().scriptURL;
const [, host = '10.0.2.2', metroPort = 4101] = /^http:\/\/([^/]+):(\d+)\//.exec(codeAddress ?? '') ?? [];

/** Where the stand-in server is looked for: `npm start` puts it on the port before Metro's. */
export const standInDomain = `${host}:${Number(metroPort) - 1}`;
