import { screen } from '@testing-library/react';
import type { Point } from '@/device/system/position.types';
import { member, pass } from './bed';

export const points = {
  potsdam: { latitude: 52.4, longitude: 13.06 },
  hamburg: { latitude: 53.55, longitude: 10 },
  berlin: { latitude: 52.5, longitude: 13.4 },
  openSea: { latitude: 30, longitude: -40 },
  /** Far from any town: only its country is known. */
  iceSheet: { latitude: 76, longitude: -40 },
} satisfies Record<string, Point>;

const errorCodes = { denied: 1, unavailable: 2 };
type Answer = Point | keyof typeof errorCodes;

/** What the browser says when it is asked for its position; with a promise, when it says so. */
export function deviceAnswers(answer: Answer | Promise<Answer>) {
  async function getCurrentPosition(found: (position: object) => void, failed: (error: object) => void) {
    const coords = await answer;
    if (typeof coords === 'string')
      failed({ code: errorCodes[coords], PERMISSION_DENIED: errorCodes.denied });
    else found({ coords });
  }
  Object.assign(navigator, { geolocation: { getCurrentPosition } });
}

export async function searchAndPick(text: string, suggestion: string) {
  await member.type(await screen.findByRole('textbox'), text);
  await pass(2000);
  await member.click(await screen.findByRole('button', { name: suggestion }));
}
