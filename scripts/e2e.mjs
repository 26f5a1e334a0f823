// `npm run e2e [-- files, --test-name-pattern=…]` builds the web app and walks its flows in Chromium.
// With SITE nothing is built: it is the address of a running `npm start`, or the folder of an export.
import { exportKit, exportWeb } from './tasks/builds.mjs';
import { ensureChromium } from './tasks/ensureChromium.mjs';
import { flowFiles, flowsCommand, needsKit } from './tasks/flows.mjs';
import { generateTypes, installMissing } from './tasks/prepare.mjs';
import { giveUp, launch } from './tasks/programs.mjs';

const args = process.argv.slice(2);
const options = args.filter((arg) => arg.startsWith('--'));
const named = args.filter((arg) => !options.includes(arg));
const files = named.length > 0 ? named : flowFiles();

async function build() {
  await generateTypes();
  console.log('Building the web app…');
  if (!files.every(needsKit)) await exportWeb();
  if (files.some(needsKit)) await exportKit();
}

async function walk() {
  await installMissing();
  await ensureChromium();
  if (!process.env.SITE) await build();
  launch(flowsCommand(files, options)).on('exit', (code) => process.exit(code ?? 1));
}

await walk().catch(giveUp);
