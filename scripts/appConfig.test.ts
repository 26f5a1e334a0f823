/*
 * Runs the app's configuration in a child process under several environments, and checks which
 * missing keys its warning names. Each row of `builds` holds a title, the environment and the
 * expected names, whose order and number have to match the warning's.
 */
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { test } from 'node:test';
import { root } from './tasks/programs.mjs';

/** The settings that the configuration names in its warning. */
function warnedOf(env: Record<string, string>) {
  // The child sees `env` alone and inherits no variables, so keys set on the machine that runs the
  // tests can't change the outcome.
  const { status, stderr } = spawnSync(process.execPath, ['--import', 'tsx', 'app.config.js'], {
    cwd: root,
    env,
    encoding: 'utf8',
  });
  assert.equal(status, 0, stderr);
  return stderr.match(/(RECAPTCHA|GOOGLE)_\w+/g) ?? [];
}

const real = { API_DOMAIN: 'talvoren.example' };
const captcha = { RECAPTCHA_SITE_KEY: 'a', RECAPTCHA_INVISIBLE_SITE_KEY: 'b' };
const google = { GOOGLE_ANDROID_CLIENT_ID: 'c', GOOGLE_WEB_CLIENT_ID: 'd' };

const builds: [string, Record<string, string>, string[]][] = [
  ['without a domain', {}, []],
  ['for a local server', { API_DOMAIN: '192.168.1.20:4100' }, []],
  ['for a real domain with all keys', { ...real, ...captcha, ...google }, []],
  ['for a real domain without the captcha', { ...real, ...google }, Object.keys(captcha)],
  ['for a real domain without Google', { ...real, ...captcha }, Object.keys(google)],
];

for (const [build, env, missing] of builds) {
  test(`a build ${build} is ${missing.length > 0 ? '' : 'not '}warned`, () =>
    assert.deepEqual(warnedOf(env), missing));
}
