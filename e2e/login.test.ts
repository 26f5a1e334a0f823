import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accounts } from '../server/world/account/accounts';
import { flow } from './harness/flow';
import { eventually, see, seeNo, shown } from './harness/looking';
import { continueWith, landmarks, openMenu, seeOwnName, seeSignedIn, sendCredentials } from './harness/walks';

const { maya } = accounts;

/**
 * The check lives in an iframe, so its parts are found through the frame and not through the page.
 */
const captcha = (page: Page) => page.getByTitle('Security check').contentFrame();

flow('a wrong password is answered in the open dialog, with both fields kept', async ({ openApp }) => {
  const page = await openApp();
  await sendCredentials(page, maya.email, 'not her password');
  await see(page, 'Wrong username or password.');
  const password = page.getByLabel('Password', { exact: true });
  assert.equal(await page.getByLabel('Email address or username').inputValue(), maya.email);
  assert.equal(await password.inputValue(), 'not her password');

  // Only the password is replaced; signing in now also proves that the kept name is the one sent.
  await password.fill(maya.password);
  await shown(page, 'Sign me in!').tap();
  await seeSignedIn(page);
});

flow(
  'a failed invisible check brings the visible one, which can be left or solved',
  async ({ openApp, standIn }) => {
    // With the invisible check failing, each attempt to sign in has to go through the visible one.
    standIn.control.setCaptcha('invisible fails');
    const page = await openApp();
    await sendCredentials(page, maya.username, maya.password);
    await captcha(page).getByRole('checkbox').waitFor();
    await captcha(page).getByText('Cancel').tap();

    // Cancelling left the credentials in place, so the same button starts a new attempt. This time
    // the box is ticked by keyboard.
    await shown(page, 'Sign me in!').tap();
    await captcha(page).getByRole('checkbox').press('Space');
    await seeSignedIn(page);
  },
);

flow(
  'Google: an aborted prompt and a failing account are told, a known account signs in',
  async ({ openApp }) => {
    const page = await openApp();
    const pressGoogle = () => shown(page, 'Continue with Google').tap();
    async function promptAfter(press: () => Promise<void>) {
      // Waiting and pressing start together, since the window may open before the press is
      // reported as done.
      const [prompt] = await Promise.all([page.waitForEvent('popup'), press()]);
      await see(prompt, 'Choose an account');
      return prompt;
    }
    // The window is gone before a tap would be reported as done.
    const choose = (prompt: Page, account: string) => shown(prompt, account).dispatchEvent('click');

    // The first prompt is reached from the start page; the later ones use the button that is on
    // the screen by then.
    await (await promptAfter(() => continueWith(page, 'Google'))).close();
    await see(page, 'Google login aborted');

    await choose(await promptAfter(pressGoogle), 'Failing account');
    await see(page, 'Google login failed:This account is not allowed to sign in.');

    await choose(await promptAfter(pressGoogle), 'Known account');
    await seeSignedIn(page);
    await openMenu(page);
    await seeOwnName(page, maya);
  },
);

flow('the video plays, and rests under the first step of a sign-up', async ({ openApp }) => {
  const page = await openApp();
  const plays = () =>
    page.locator('video').evaluate((video: HTMLVideoElement) => !video.paused && video.currentTime > 0);
  // Both conditions are needed: a video that was told to play but has no data yet is not paused,
  // though its time is still 0.
  await eventually(async () => assert.ok(await plays()));

  await shown(page, 'Join Talvoren Now!').tap();
  await shown(page, 'Accept').tap();
  await seeNo(page, landmarks.signedOut);
  // The video stays in the document under the sign-up, so it is read there and must be paused.
  await eventually(async () => assert.ok(!(await plays())));
});

flow('on a small phone the terms can be accepted without scrolling, also in German', async ({ openApp }) => {
  // The small height is what could push the button out of view, and German texts are set through
  // the stored language.
  const viewport = { width: 320, height: 568 };
  const page = await openApp({ viewport, storage: { 'auth-storage': { lang: 'de' } } });
  await shown(page, 'Jetzt Talvoren beitreten!').tap();
  await eventually(async () => {
    const inView = await shown(page, 'Akzeptieren').evaluate(
      (text) =>
        new Promise<number>((done) =>
          new IntersectionObserver(([entry]) => done(entry?.intersectionRatio ?? 0)).observe(text),
        ),
    );
    // An observer reports once as soon as it starts to observe. A ratio of 1 means the whole text
    // is visible, while a text cut in half would give 0.5.
    assert.equal(inView, 1);
  });
});

flow('each flag keeps its own emblem, and German stays over a reload', async ({ openApp }) => {
  const page = await openApp();
  await shown(page, 'Language').tap();
  await shown(page, 'More').tap();
  // The button goes once the list is complete, and only then is counting the flags of use.
  await seeNo(page, 'More');

  const flags = page.getByRole('dialog').locator('svg');
  assert.ok((await flags.count()) >= 35);
  // A browser gives an id to the first drawing that has it.
  const borrowed = await flags.evaluateAll((drawings) =>
    drawings.flatMap((drawing) =>
      [...drawing.querySelectorAll('[id]')]
        .filter((part) => document.getElementById(part.id) !== part)
        .map(({ id }) => id),
    ),
  );
  // If two flags both hold a part with the id `a`, the document finds the first, so the second
  // flag's part differs from it and `a` is listed. An empty list means that no flag draws with
  // another's parts.
  assert.deepEqual(borrowed, []);

  await shown(page, 'German').tap();
  const seeGerman = () =>
    Promise.all(
      ['Sprache', 'Jetzt Talvoren beitreten!', 'Ich bin schon Mitglied'].map((text) => see(page, text)),
    );
  await seeGerman();
  // The first look shows that the choice took effect, the second that it was stored.
  await page.reload();
  await seeGerman();
});
