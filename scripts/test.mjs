// `npm test` runs every check; `npm test -- lint android` only the steps with one of these words in their name.
import { exportAndroid, exportKit, exportWeb } from './tasks/builds.mjs';
import { ensureChromium } from './tasks/ensureChromium.mjs';
import { walkAllFlows } from './tasks/flows.mjs';
import { checkNativeProject } from './tasks/nativeProject.mjs';
import { generateTypes, installMissing } from './tasks/prepare.mjs';
import { giveUp, npm, run } from './tasks/programs.mjs';
import { checkAndroidBuild, checkKitBuild, checkWebBuild } from './tasks/shipped.mjs';

const script = (...args) => run(npm('run', '--silent', ...args));

/** Each step begins as soon as those it `needs` have passed. */
const steps = {
  chromium: { work: ensureChromium },
  'generated types': { work: generateTypes },
  types: { needs: ['generated types'], work: () => script('types') },
  lint: { needs: ['generated types'], work: () => script('lint') },
  'server tests': { needs: ['generated types'], work: () => script('test:server') },
  'tests of the tools': { work: () => script('test:tools') },
  'unit and screen tests': {
    needs: ['generated types'],
    // npm passes what follows the `--` on to the script itself.
    work: () => script('unit', '--', '--maxWorkers=75%'),
  },
  'web build': { needs: ['generated types'], work: () => exportWeb().then(checkWebBuild) },
  'browser flows': {
    needs: ['chromium', 'web build'],
    // The kit's build starts along with the flows and is handed over as a promise, so that just
    // the files that need it wait for it.
    work: () => walkAllFlows(exportKit().then(checkKitBuild)),
  },
  'android bundle': { needs: ['generated types'], work: () => exportAndroid().then(checkAndroidBuild) },
  'android project': { work: checkNativeProject },
};

/**
 * The promise of each step's outcome, by name. Steps that share a need share its promise, so it
 * runs once.
 */
const outcomes = new Map();
const secondsSince = (start) => `${Math.round((Date.now() - start) / 1000)} s`;
const withoutPasses = (output) => output.replace(/^\s*(✔|PASS) .*\n/gm, '');

/** How many tests passed, from the closing lines of Jest or of Node's runner. */
function testCount(output = '') {
  // Jest's "Tests: 2 skipped, 40 passed, 42 total" gives 40, and Node's "ℹ pass 12" gives 12. The
  // browser flows print one such line for each file, and these are added up.
  const closingLines = [...output.matchAll(/^(?:Tests:.*?|ℹ pass )(\d+)(?: passed|$)/gm)];
  const count = closingLines.reduce((sum, [, passed]) => sum + Number(passed), 0);
  return count ? `${count} tests` : '';
}

async function perform(name) {
  const { needs = [], work } = steps[name];
  const report = (mark, ...notes) => console.log(`${mark} ${name.padEnd(24)}${notes.join('  ')}`.trimEnd());
  // All begin at once.
  needs.forEach(outcomeOf);
  // A skipped need counts like a failed one: if the generated types fail, the web build is
  // skipped, and so are the browser flows.
  for (const need of needs) {
    if ((await outcomeOf(need)) === 'passed') continue;
    report('-', `skipped: it needs "${need}"`);
    return 'skipped';
  }

  // Taken after the needs are done, so that the time shown is the step's own.
  const start = Date.now();
  try {
    const output = await work();
    report('✓', secondsSince(start).padStart(5), testCount(output));
    return 'passed';
  } catch (error) {
    report('✗', secondsSince(start).padStart(5));
    console.log(`\n${withoutPasses(error.message).replace(/^/gm, '    ')}\n`);
    return 'failed';
  }
}

/**
 * `perform` asks for its needs before it first waits, and its own entry is set after that. So the
 * needs are in the map by the time this returns, but two steps that needed each other would
 * recurse without end.
 */
function outcomeOf(name) {
  if (!outcomes.has(name)) outcomes.set(name, perform(name));
  return outcomes.get(name);
}

const words = process.argv.slice(2);
/**
 * Part of a name is enough: `android` picks both the bundle and the project. What they need runs
 * and is counted too.
 */
const chosen = Object.keys(steps).filter(
  (name) => !words.length || words.some((word) => name.includes(word)),
);
if (chosen.length === 0) giveUp(`No such step. There are: ${Object.keys(steps).join(', ')}.`);

const start = Date.now();
await installMissing().catch(giveUp);
console.log(`Checking: ${chosen.join(', ')}.\n`);
chosen.forEach(outcomeOf);

/**
 * Holds the needs as well as the chosen steps. A failing step resolves to 'failed' instead of
 * rejecting, so one failure doesn't cut the others short.
 */
const results = await Promise.all(outcomes.values());
const count = (outcome) => results.filter((result) => result === outcome).length;
const skipped = count('skipped') > 0 ? `, ${count('skipped')} skipped` : '';
console.log(
  `\nDone in ${secondsSince(start)}.\n${count('passed')} passed, ${count('failed')} failed${skipped}`,
);
// Skipped steps need no look here, since a skip goes back to a step that failed.
process.exitCode = count('failed') > 0 ? 1 : 0;
