import type { ReactElement } from 'react';
import { create } from 'zustand';

type Cover = { view: ReactElement; back?: () => void };

/** What the test network lays over the whole app, as an SDK does with a window of its own. The first is shown. */
export const useAdCovers = create<Cover[]>(() => []);

/** Covers the app until `close` is called. Without a `back`, the back action does nothing meanwhile. */
export const cover = <Result = void>(make: (close: (result: Result) => void) => Cover) =>
  new Promise<Result>((resolve) => {
    const own = make((result) => {
      useAdCovers.setState((covers) => covers.filter((other) => other !== own), true);
      resolve(result);
    });
    useAdCovers.setState((covers) => [...covers, own], true);
  });
