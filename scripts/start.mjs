// `npm start`: the app in a browser, with the stand-in server in front of Metro. PORT moves both.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { networkInterfaces } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';
import { generateTypes, installMissing } from './tasks/prepare.mjs';
import { giveUp, installed, launch } from './tasks/programs.mjs';

const port = Number(process.env.PORT || 4100);
const metroPort = port + 1;
const host = process.env.HOST || '0.0.0.0';

async function ensureFree(wanted) {
  const probe = createServer().listen(wanted, host);
  await once(probe, 'listening').catch((error) =>
    giveUp(
      error.code === 'EADDRINUSE'
        ? `Port ${wanted} is in use: end what runs there, or try PORT=${port + 2} npm start.`
        : error,
    ),
  );
  await once(probe.close(), 'close');
}

async function startMetro() {
  const reach = host === '0.0.0.0' ? [] : ['--localhost'];
  const metro = launch(installed('expo', 'start', '--port', String(metroPort), ...reach), {
    env: {
      // Under CI Metro would not watch the files.
      CI: '0',
      // Downloads no debugger.
      EXPO_UNSTABLE_HEADLESS: '1',
      // One bundle is built much sooner than one for each screen and dialog.
      EXPO_NO_METRO_LAZY: '1',
    },
  });
  metro.on('exit', (code) => process.exit(code ?? 1));

  // Which of its addresses this name stands for differs between machines.
  const address = `http://localhost:${metroPort}`;
  while (!(await fetch(`${address}/status`).catch(() => undefined))) await wait(200);
  return address;
}

function openBrowser(url) {
  if (!process.stdout.isTTY || process.env.BROWSER === 'none') return;
  const [program, ...args] = { darwin: ['open'], win32: ['explorer'] }[process.platform] ?? ['xdg-open'];
  spawn(program, [...args, url], { stdio: 'ignore', detached: true })
    .on('error', () => console.log('No browser was found: open the address yourself.'))
    .unref();
}

function welcome(url, { maya, jonas, moderator }) {
  const lan = Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal);
  const rows = {
    'The app': url,
    'On a phone': lan && host === '0.0.0.0' && `http://${lan.address}:${port}`,
    'Control page': `${url}/control`,
    'Sign in as': `${maya.username} or ${jonas.username} (${moderator.username} is a moderator)`,
    Password: process.env.STAND_IN_PASSWORD ? 'as set in STAND_IN_PASSWORD' : maya.password,
  };
  const lines = Object.entries(rows).flatMap(([name, value]) =>
    value ? `  ${name.padEnd(14)}${value}` : [],
  );
  console.log(['', 'Talvoren is running. Ctrl-C ends it.', '', ...lines, ''].join('\n'));
}

async function start() {
  await Promise.all([port, metroPort].map(ensureFree));
  await installMissing();
  // First, since Metro misses a file that appears while it starts.
  await generateTypes();
  const site = await startMetro();

  const tsx = await import('tsx/cjs/api');
  const { startStandIn } = tsx.require('../server/standIn.ts', import.meta.url);
  const { accounts } = tsx.require('../server/world/account/accounts.ts', import.meta.url);
  const { url } = await startStandIn({ port, host, site, samplesReact: true, useAds: true });
  welcome(url, accounts);
  openBrowser(url);
}

await start().catch(giveUp);
