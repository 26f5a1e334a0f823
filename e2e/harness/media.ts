import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './looking';

declare const given: MediaStreamTrack[];

/** From now on, notes each camera and microphone that the page is given. Gives a way to ask which are still on. */
export async function watchDevices(page: Page) {
  await page.evaluate(() => {
    Object.assign(globalThis, { given: [] });
    const ask = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (wish) => {
      const stream = await ask(wish);
      given.push(...stream.getTracks());
      return stream;
    };
  });
  const on = () => page.evaluate(() => given.filter((it) => it.readyState === 'live').map((it) => it.kind));
  return (...kinds: string[]) => eventually(async () => assert.deepEqual((await on()).sort(), kinds));
}

export const playingVideos = (page: Page) =>
  page.evaluate(() => [...document.querySelectorAll('video')].filter(({ paused }) => !paused).length);

/** Waits until the picture that has arrived from the other browser shows three different frames. */
export async function seeMovingPicture(page: Page) {
  const frames = new Set<string>();
  await eventually(async () => {
    const frame = await page.getByTestId('other-picture').evaluate((video: HTMLVideoElement) => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 64, height: 48 });
      canvas.getContext('2d')?.drawImage(video, 0, 0, 64, 48);
      return canvas.toDataURL();
    });
    assert.ok(frames.add(frame).size >= 3, 'The picture stands still.');
  });
}

/** Whether any sound arrives within some seconds. The browser's test microphone beeps twice a second. */
const hearsSound = (page: Page) =>
  page.getByTestId('other-sound').evaluate(async (audio: HTMLAudioElement) => {
    if (audio.paused || !(audio.srcObject instanceof MediaStream)) return false;
    const context = new AudioContext();
    const analyser = new AnalyserNode(context, { fftSize: 32768 });
    context.createMediaStreamSource(audio.srcObject).connect(analyser);
    const samples = new Float32Array(analyser.fftSize);
    const isLoud = () => samples.some((sample) => Math.abs(sample) > 0.01);
    while (context.currentTime < 2 && !isLoud()) {
      await new Promise((resolve) => setTimeout(resolve, 100));
      analyser.getFloatTimeDomainData(samples);
    }
    await context.close();
    return isLoud();
  });

export const hearSound = (page: Page) =>
  eventually(async () => assert.ok(await hearsSound(page), 'No sound.'));
export const hearSilence = (page: Page) =>
  eventually(async () => assert.ok(!(await hearsSound(page)), 'Sound.'));
