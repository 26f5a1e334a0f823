import { installed, run } from './programs.mjs';

/** Exports the app into `folder`; the list of its source files goes to `folder`.modules beside it. */
export const exportApp = (platform, folder, env = {}) =>
  run(installed('expo', 'export', '--platform', platform, '--output-dir', folder), {
    env: { EXPO_PUBLIC_KIT: '', MODULE_LIST: `${folder}.modules`, ...env },
  });

export const exportWeb = () => exportApp('web', 'dist/web');
export const exportAndroid = () => exportApp('android', 'dist/android');

/** The web app with the component page, which is never shipped. */
export const exportKit = () => exportApp('web', 'dist/kit', { EXPO_PUBLIC_KIT: '1' });
