// `npm run bench` measures the rows of bench/rows.ts; `npm run bench -- signed` those with this word in their title,
// `-- ms` the times and `-- KB` the sizes. RUNS=3 takes each time thrice; RUNS=0 only builds the rows' apps.
// REUSE=1 keeps the builds that are in dist/bench, however old they are.
// SLOWDOWN=1 leaves the processor at full speed.
import { ensureChromium } from './tasks/ensureChromium.mjs';
import { generateTypes, installMissing } from './tasks/prepare.mjs';
import { giveUp, launch, typeScript } from './tasks/programs.mjs';

async function measure() {
  await installMissing();
  await ensureChromium();
  await generateTypes();
  launch(typeScript('bench/run.ts', ...process.argv.slice(2))).on('exit', (code) => process.exit(code ?? 1));
}

await measure().catch(giveUp);
