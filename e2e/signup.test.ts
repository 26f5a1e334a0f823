import assert from 'node:assert/strict';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { googleAccounts } from '../server/world/account/accounts';
import { chatsOf, lastMessageOf } from '../server/world/chats/chats';
import { findByEmail } from '../server/world/members';
import { flow } from './harness/flow';
import { button, eventually, see, seeNo, shown } from './harness/looking';
import { continueWith, openArea, seeSignedIn, sendCredentials } from './harness/walks';

const ada = { email: 'ada@example.org', password: 'Abcdefgh12' };
const photo = join(__dirname, '../assets/verifyexample_woman.jpg');

const entrancesOver = (page: Page) =>
  page.waitForFunction(() =>
    document
      .getAnimations()
      .every((it) => it.playState !== 'running' || it.effect?.getTiming().iterations === Infinity),
  );

async function tapThrough(page: Page, ...texts: string[]) {
  for (const text of texts) {
    await see(page, text);
    await entrancesOver(page);
    await shown(page, text).tap();
  }
}

/** Goes on with the Tab key until the control of that name has the focus, and presses a key on it. */
async function keyOn(page: Page, name: string, key = 'Enter') {
  await see(page, name);
  await eventually(async () => {
    await page.keyboard.press('Tab');
    assert.equal(await page.evaluate(() => document.activeElement?.textContent), name);
  });
  await page.keyboard.press(key);
}

async function joinWithPhoto(page: Page) {
  await tapThrough(page, 'Join Talvoren Now!', 'Accept');
  await page.getByRole('dialog').getByText(/^Dark/).tap();
  await tapThrough(
    page,
    'Woman',
    'Continue',
    'This is correct',
    'Men',
    'Continue',
    'Use my current location',
  );
  await see(page, 'Change');
  await tapThrough(page, 'Continue', 'Add photo');

  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    tapThrough(page, 'Image from library'),
  ]);
  await chooser.setFiles(photo);
  await tapThrough(page, 'Use photo');
  await seeNo(page, 'Upload photo');
  await page.getByRole('button', { name: /^(Profile photo|Photo)/ }).waitFor();
  await tapThrough(page, 'Continue', 'Continue with E-mail');

  await page.goBack();
  await page.getByPlaceholder('Type your email').fill(ada.email);
  await page.getByPlaceholder('Type a desired password').fill(ada.password);
  await tapThrough(page, 'Set this E-mail');
  await see(page, 'Last step! Set your birth date.');
  await page.keyboard.type('19900517');
  await tapThrough(page, 'Continue');
  await see(page, 'Great work! Your profile is now ready!');
  await tapThrough(page, 'Continue');
  await see(page, 'Please check your email to verify your account before you try to login.');
}

async function passTheGuide(page: Page) {
  await see(page, /^Hi .*, Welcome to Talvoren!$/);
  for (const [landmark, next] of [
    [/^Your profile photo is pending|^Great! Your profile photo/, 'Continue'],
    ['Enable notifications', 'Skip for now'],
    ['Upload video now', 'Skip for now'],
    ["It's a match!", 'Continue'],
    ['Earn rewards!', 'Continue'],
    [/^Try .* now!$/, 'Skip for now'],
    ['Good luck and have fun!', 'Finish'],
  ] as const) {
    await see(page, landmark);
    await tapThrough(page, next);
  }
}

async function likeUntilMatch(page: Page) {
  await openArea(page, 'Like');
  await tapThrough(page, 'Tap to close info');
  await see(page, 'Boost Yourself!');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).tap();
  await eventually(async () => {
    if (await shown(page, "It's a match!").isVisible()) return;
    await button(page, 'Yes').tap({ timeout: 3000 });
    await shown(page, "It's a match!").waitFor({ timeout: 1000 });
  }, 60_000);
}

flow('a newcomer joins by touch, finds a match, writes and gets an answer', async ({ openApp, standIn }) => {
  standIn.control.setReactions('on');
  const page = await openApp({ untouched: true, preloads: true, reducedMotion: 'no-preference' });
  await joinWithPhoto(page);

  // The login screen bounces in anew, and its link would slip from under the finger.
  await entrancesOver(page);
  await sendCredentials(page, ada.email, ada.password);
  await see(page, 'Please verify your email address before you sign in.');
  const mail = standIn.control.outbox.find(({ to }) => to === ada.email);
  assert.ok(mail?.kind === 'mail' && mail.link);
  await see(await openApp({ path: mail.link }), 'Your address is verified');
  await tapThrough(page, 'Sign me in!');
  await seeSignedIn(page);

  const { world } = standIn;
  const newcomer = findByEmail(world, ada.email);
  assert.ok(newcomer);
  const { gender, lookingFor, location, birthDate } = newcomer.profile;
  assert.deepEqual(
    [gender, lookingFor, location?.city, birthDate?.toISOString()],
    ['WOMAN', ['MAN'], 'Berlin', '1990-05-16T22:00:00.000Z'],
  );

  await passTheGuide(page);
  await likeUntilMatch(page);
  await tapThrough(page, 'Send A Message');
  await page.getByRole('textbox', { name: 'Message' }).fill('Hello, I am new here!');
  await button(page, 'Send').tap();
  const answer = await eventually(() => {
    const [chat] = chatsOf(world, newcomer);
    const last = chat && lastMessageOf(world, chat);
    assert.ok(last && last.fromId !== newcomer._id, 'No answer.');
    return last.text;
  });
  // Its emoji are stored by name, between colons.
  await page.getByTestId('message').getByText(answer.replace(/:.*/, '')).waitFor();
});

flow('an unknown Google account signs up by keyboard, and enters at once', async ({ openApp, standIn }) => {
  const page = await openApp();
  const [prompt] = await Promise.all([page.waitForEvent('popup'), continueWith(page, 'Google')]);
  // The window is gone before a tap would be reported as done.
  await shown(prompt, 'Unknown account').dispatchEvent('click');

  await keyOn(page, 'Non-binary', 'Space');
  for (const name of ['Continue', 'This is correct', 'Select all', 'Continue', 'Use my current location']) {
    await keyOn(page, name);
  }
  await see(page, 'Change');
  for (const name of ['Continue', "Skip now, I'll do it later.", 'Skip photo']) await keyOn(page, name);

  await see(page, 'Last step! Set your birth date.');
  await page.keyboard.type('1986');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('51224');
  await keyOn(page, 'Continue');
  await see(page, /^Your account is now ready!/);
  await keyOn(page, 'Continue');
  await seeSignedIn(page);

  const { birthDate } = findByEmail(standIn.world, googleAccounts.unknown)?.profile ?? {};
  assert.equal(birthDate?.toISOString(), '1985-12-23T23:00:00.000Z');
});
