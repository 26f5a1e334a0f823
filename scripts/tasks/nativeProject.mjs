/*
 * Generates the app's Android project and checks that its files hold the settings the app relies
 * on. For one API domain after another a throwaway project is made in a temporary folder, a few of
 * its files are read as text, and fixed snippets are looked for in them. The keys of `files` tie
 * this together: the texts and the expectations go by the same names, which also appear in the
 * error.
 */
import { copyFile, mkdtemp, readdir, readFile, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { installed, root, run } from './programs.mjs';

/**
 * A link to our own `android` would let the generator write into it. package.json is copied
 * instead, for the same reason.
 */
const leftOut = ['android', 'ios', 'dist', 'package.json'];

const files = {
  'release manifest': 'android/app/src/main/AndroidManifest.xml',
  'debug manifest': 'android/app/src/debug/AndroidManifest.xml',
  'build file': 'android/app/build.gradle',
  'Firebase file': 'firebase.json',
};

/** The `files` of a native project. It is generated beside links to our files, since that rewrites package.json. */
async function generatedFiles(env) {
  const folder = await mkdtemp(join(tmpdir(), 'talvoren-'));
  try {
    const linked = (await readdir(root)).filter((name) => !name.startsWith('.') && !leftOut.includes(name));
    await Promise.all(linked.map((name) => symlink(join(root, name), join(folder, name))));
    await copyFile(join(root, 'package.json'), join(folder, 'package.json'));
    await run(installed('expo', 'prebuild', folder, '--platform', 'android', '--no-install'), { env });
    const texts = Object.entries(files).map(async ([name, path]) => [
      name,
      await readFile(join(folder, path), 'utf8'),
    ]);
    // Awaited inside the `try`, since `finally` deletes the folder the files are read from.
    return Object.fromEntries(await Promise.all(texts));
  } finally {
    await rm(folder, { recursive: true, force: true });
  }
}

/**
 * These are compared letter by letter, so quotes and line ends count: the newline after
 * `versionCode 7` keeps 70 from passing. That 7 is the VERSION_CODE given below.
 */
const inEveryBuild = {
  'release manifest': [
    // Without them a call ends when the member turns to another app.
    'android.permission.FOREGROUND_SERVICE_CAMERA"',
    'android.permission.FOREGROUND_SERVICE_MICROPHONE"',
    'android.permission.FOREGROUND_SERVICE_MEDIA_PLAYBACK"',
    'notifications.default_notification_icon" android:resource="@drawable/notification_icon"',
    'messaging.default_notification_icon" android:resource="@drawable/notification_icon"',
    'messaging.default_notification_channel_id" android:value="default"',
  ],
  'build file': ['versionCode 7\n'],
  // Nothing is collected before a sign-in.
  'Firebase file': [
    '"react-native": {',
    '"analytics_auto_collection_enabled": false',
    '"crashlytics_auto_collection_enabled": false',
  ],
};

const cleartext = (allowed) => [`android:usesCleartextTraffic="${allowed}"`];

/** Only a debug build, and a release build for a local server, may use plain HTTP. */
export async function checkNativeProject() {
  // Whether a release build for this domain may use plain HTTP: not with none set, nor with a
  // public name, but with an address in the local network. The debug manifest must allow it for
  // all three.
  const domains = { '': false, 'talvoren.example': false, '192.168.1.20:4100': true };
  for (const [API_DOMAIN, isLocal] of Object.entries(domains)) {
    const texts = await generatedFiles({ API_DOMAIN, TRANSLATION_DOMAIN: '', VERSION_CODE: '7' });
    const expectations = [
      ...Object.entries(inEveryBuild),
      ['release manifest', cleartext(isLocal)],
      ['debug manifest', cleartext(true)],
    ];
    for (const [name, parts] of expectations) {
      const missing = parts.filter((part) => !texts[name].includes(part));
      if (missing.length > 0)
        throw new Error(`With API_DOMAIN="${API_DOMAIN}" the ${name} lacks ${missing.join(', ')}.`);
    }
  }
}
