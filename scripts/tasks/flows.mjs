import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { basename, join } from 'node:path';
import { root, run, typeScript } from './programs.mjs';

/** A file whose name begins with "kit" walks the component page, and is served the build that has it. */
export const needsKit = (file) => basename(file).startsWith('kit');

export const flowFiles = () =>
  readdirSync(join(root, 'e2e'))
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => join('e2e', name));

// Each file keeps a browser and a server busy.
const filesAtOnce = Number(process.env.FLOWS_AT_ONCE) || Math.ceil(availableParallelism() / 2);

export const flowsCommand = (files, options = []) =>
  typeScript(
    ...['--test', '--test-reporter=spec', `--test-concurrency=${filesAtOnce}`, '--test-force-exit'],
    ...options,
    ...files,
  );

/** These begin first, so that none of them is left to run alone at the end. */
const longest = ['tour', 'signup', 'live', 'login', 'navigation', 'session', 'photos'];

function turnOf(file) {
  const place = longest.indexOf(basename(file, '.test.ts'));
  // The kit's come last: their build is made meanwhile.
  return place >= 0 ? place : longest.length + Number(needsKit(file));
}

/** Walks every file in its turn (Node's runner would sort them by name), and gives what they printed. */
export async function walkAllFlows(kitBuild) {
  const waiting = flowFiles().sort((one, other) => turnOf(one) - turnOf(other));
  const outputs = [];
  const failures = new Set();

  async function walkOneByOne() {
    for (let file = waiting.shift(); file; file = waiting.shift()) {
      try {
        if (needsKit(file)) await kitBuild;
        outputs.push(await run(flowsCommand([file]), { env: { SITE: '' } }));
      } catch (error) {
        failures.add(error.message);
      }
    }
  }

  await Promise.allSettled([kitBuild, ...Array.from({ length: filesAtOnce }, walkOneByOne)]);
  if (failures.size > 0) throw new Error([...failures].join('\n\n'));
  return outputs.join('');
}
