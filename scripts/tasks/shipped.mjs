/*
 * Checks the finished exports in `dist` for things that must not ship. The paths in a build's
 * module list are matched against named patterns, and the web and Android checks also look into
 * the folder of exported scripts. The export has to be finished first, since it leaves the list
 * that `modulesOf` reads.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './programs.mjs';

// Only the switch that leaves it out may be there.
const componentPage = /^src\/shell\/kit\/(?!RequestedKitPage)/;
const neverShipped = {
  'the component page': componentPage,
  'the stand-in server': /^server\/|node_modules\/(graphql-yoga|@graphql-tools|@dicebear)\//,
  'tests and tools': /^(test|e2e|bench)\/|\.test\.tsx?$/,
};
const notInBrowsers = {
  'a vendor SDK':
    /node_modules\/(@sentry|@amplitude|@?firebase|@react-native-(firebase|google-signin)|@stream-io|singular-|react-native-(applovin|google-mobile-ads))/,
};

const modulesOf = (build) => readFileSync(join(root, 'dist', `${build}.modules`), 'utf8').split('\n');

function refuse(build, unwanted) {
  const modules = modulesOf(build);
  // An empty or misread list would match no pattern and so pass. The entry file shows that the
  // list is a real one.
  if (!modules.includes('index.ts')) throw new Error(`The list of the ${build} build's files can't be read.`);
  // Names the first match of each kind, so that the error has one line for each kind, however many
  // files are at fault.
  const faults = Object.entries(unwanted).flatMap(([what, pattern]) => {
    const found = modules.find((path) => pattern.test(path));
    return found ? `The ${build} build holds ${what}: ${found}` : [];
  });
  if (faults.length > 0) throw new Error(faults.join('\n'));
}

export function checkWebBuild() {
  refuse('web', { ...neverShipped, ...notInBrowsers });
  const folder = join(root, 'dist/web/_expo/static/js/web');
  // Searches for the setting's name, so the check needs no knowledge of its value.
  const holdsSecret = (name) => readFileSync(join(folder, name), 'utf8').includes('SINGULAR_SECRET');
  if (readdirSync(folder).some(holdsSecret)) throw new Error("The web build holds a phone's settings.");
}

export function checkAndroidBuild() {
  refuse('android', neverShipped);
  const scripts = readdirSync(join(root, 'dist/android/_expo/static/js/android'));
  if (!scripts.some((name) => name.endsWith('.hbc'))) throw new Error('The android build holds no bytecode.');
}

/** Were the page moved, the other builds would pass their check whatever they held. */
export function checkKitBuild() {
  // The same pattern that must find nothing in the shipped builds has to find something here.
  if (modulesOf('kit').some((path) => componentPage.test(path))) return;
  throw new Error(`The component page is not where the check of the shipped builds looks: ${componentPage}`);
}
