import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('../..', import.meta.url));

/** A command is a list: the program, then its arguments. */
export const node = (...args) => [process.execPath, ...args];
export const typeScript = (...args) => node('--import', 'tsx', ...args);

/** The npm that started us, where there is one: no shell is needed to find it. */
export const npm = (...args) =>
  process.env.npm_execpath ? node(process.env.npm_execpath, ...args) : ['npm', ...args];

/** The program of an installed package, as one process: ending it leaves nothing behind. */
export function installed(name, ...args) {
  const folder = join(root, 'node_modules', name);
  const { bin } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return node(join(folder, typeof bin === 'string' ? bin : bin[name]), ...args);
}

/** Keeps Expo's command line off the network and out of our files. */
const quietExpo = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
};

const children = new Set();
process.on('exit', () => children.forEach((child) => child.kill()));
for (const [signal, code] of Object.entries({ SIGHUP: 129, SIGINT: 130, SIGTERM: 143 })) {
  process.on(signal, () => process.exit(code));
}

// npm hands a signal to the shell between us, which ends without passing it on.
if (process.env.npm_lifecycle_event) {
  const shell = process.ppid;
  setInterval(() => process.ppid !== shell && process.exit(143), 300).unref();
}

/** Starts a program at the project's root. It ends when this process does. */
export function launch([program, ...args], { env = {}, ...options } = {}) {
  const child = spawn(program, args, {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, ...quietExpo, ...env },
    ...options,
  });
  children.add(child);
  return child.on('exit', () => children.delete(child));
}

/** Far more than any step takes: one that hangs is ended, and what it has printed tells where. */
const TIME_LIMIT = 30 * 60_000;

/** Runs a program to its end and gives what it printed. If it fails, that is the error's message. */
export async function run(command, options = {}) {
  const child = launch(command, { stdio: ['ignore', 'pipe', 'pipe'], ...options });
  // Node's own `timeout` would keep us waiting for a program that doesn't exist.
  setTimeout(() => child.kill('SIGKILL'), TIME_LIMIT).unref();
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding('utf8').on('data', (text) => (output += text));
  }
  const [code, signal] = await once(child, 'close');
  if (code !== 0) throw new Error(`${output}\n${command.join(' ')} ended with ${code ?? signal}.`.trim());
  return output;
}

/** Ends the task with a plain message instead of a stack. */
export function giveUp(reason) {
  console.error(reason instanceof Error ? reason.message : reason);
  process.exit(1);
}
