import { wait } from '@/core/timers';
import { isRefusal } from './failures';
import { watchSession } from './sessionLink';

const ASK_AGAIN = 3000;

/** Asks until the server answers, however long the network stays away. Nothing for a refusal or an ended sign-in. */
export async function untilAnswered<Answer>(ask: () => Promise<Answer>) {
  const sessionLasts = watchSession();
  while (sessionLasts()) {
    try {
      return await ask();
    } catch (error) {
      if (isRefusal(error)) return undefined;
      if (sessionLasts()) await wait(ASK_AGAIN);
    }
  }
}
