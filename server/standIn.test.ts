import assert from 'node:assert/strict';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, get } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { test } from 'node:test';
import { isBlurhashValid } from 'blurhash';
import { ME } from '../src/api/main/me';
import german from './lang/de.json';
import { startStandIn } from './standIn';
import { serverForTests } from './testKit';

const server = serverForTests();
const read = async (url: string) => (await fetch(url)).text();

test('every server has a world of its own, seeded the same way', async (t) => {
  const other = await startStandIn({ port: 0 });
  t.after(other.close);
  const people = ({ members }: typeof other.world) =>
    members.map(({ _id, username, profile }) => [_id, username, profile]);
  assert.deepEqual(people(other.world), people(server.world));
  assert.ok(new Set(other.world.members.map(({ username }) => username)).size >= 200);

  await assert.rejects(server.client(other.control.signIn('maya')).ask(ME), { message: 'HTTP 401' });
});

test('a profile photo is drawn in two sizes', async () => {
  const { profilePhoto: photo } = (await server.as('maya').ask(ME)).me;
  assert.ok(photo?.thumbnailUrl && photo.blurhash && isBlurhashValid(photo.blurhash).result);
  const [full, small] = await Promise.all(
    [photo.url, photo.thumbnailUrl].map(async (url) => (await fetch(url)).blob()),
  );
  assert.ok(full && small && full.size > small.size);
  assert.equal(small.type, 'image/webp');
});

test('a clip is served in ranges', async () => {
  const response = await fetch(server.url + server.world.reels[0]?.path, { headers: { range: 'bytes=4-7' } });
  assert.deepEqual([response.status, await response.text()], [206, 'ftyp']);
});

test('German is translated, other languages are empty, and no code leads to another file', async () => {
  assert.deepEqual(JSON.parse(await read(`${server.url}/lang/de`)), german);
  assert.equal(await read(`${server.url}/lang/fr`), '{}');
  assert.equal(await read(`${server.url}/lang/..%2Ftsconfig`), '{}');
});

test("the product's pages follow the theme", async () => {
  assert.match(await read(`${server.url}/app/terms?theme=darkBlue`), /color-scheme: dark/);
  assert.match(await read(`${server.url}/app/ghosting?theme=pink`), /color-scheme: light/);
});

test('an exported site answers deep links with its page, but not missing scripts', async (t) => {
  const folder = mkdtempSync(join(tmpdir(), 'site-'));
  const site = join(folder, 'web');
  mkdirSync(site);
  writeFileSync(join(site, 'index.html'), 'page');
  writeFileSync(join(site, 'app.js'), 'script');
  writeFileSync(join(folder, 'outside.txt'), 'secret');
  const { url, close } = await startStandIn({ port: 0, site });
  t.after(() => close().then(() => rmSync(folder, { recursive: true })));

  const answers = {
    '/': 'page',
    '/promo/SUMMER': 'page',
    '/user/first.last': 'page',
    '/app.js': 'script',
    '/_expo/static/js/web/gone.js': 'Not found.',
    '/..%2Foutside.txt': 'page',
  };
  for (const [path, answer] of Object.entries(answers)) assert.equal(await read(url + path), answer, path);
});

test('a development server gets the unknown requests and the WebSockets', async (t) => {
  const bundler = createServer((request, response) => response.end(`bundled ${request.url}`));
  bundler.on('upgrade', (_request, socket) =>
    socket.end('HTTP/1.1 101 Switching Protocols\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\nhello'),
  );
  await once(bundler.listen(0, '127.0.0.1'), 'listening');
  const site = `http://127.0.0.1:${(bundler.address() as AddressInfo).port}`;
  const { url, close } = await startStandIn({ port: 0, site });
  t.after(() => close().then(() => bundler.close()));

  assert.equal(await read(`${url}/index.bundle?platform=web`), 'bundled /index.bundle?platform=web');
  assert.equal(await read(`${url}/lang/fr`), '{}');
  const upgrade = get(`${url}/hot`, { headers: { connection: 'Upgrade', upgrade: 'websocket' } });
  const [, socket, head] = await once(upgrade, 'upgrade');
  assert.equal(head + (await text(socket)), 'hello');
});
