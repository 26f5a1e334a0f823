import { type ComponentType, createElement, useEffect } from 'react';
import { createStore, useStore } from 'zustand';
import { awaitAnswers } from '@/core/client/sessionLink';
import { wait } from '@/core/timers';
import { appLogger } from '@/device/log';

const RETRY_DELAY = 2000;
const preloads: (() => Promise<void>)[] = [];

type Options = {
  whenIdle?: boolean;
  /** Is drawn until the code is there, and told when a try has failed. The next one follows by itself. */
  Meanwhile?: ComponentType<{ failed: boolean }>;
};

/**
 * A screen or dialog whose code loads when it is first drawn. Not `React.lazy`: that holds a loaded view
 * back for 300 ms, and remembers a failed load for good.
 */
export function onDemand<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { whenIdle = true, Meanwhile }: Options = {},
) {
  const code = createStore<{ view?: ComponentType<Props>; failed: boolean }>(() => ({ failed: false }));
  let loading: Promise<void> | undefined;

  async function insist(): Promise<void> {
    try {
      code.setState({ view: await load() });
    } catch (error) {
      appLogger.error('Could not load a view', error);
      code.setState({ failed: true });
      await wait(RETRY_DELAY);
      return insist();
    }
  }
  const preload = () => (loading ??= insist());
  if (whenIdle) preloads.push(preload);

  function OnDemand(props: Props) {
    const { view, failed } = useStore(code);
    useEffect(() => void preload(), []);
    if (view) return createElement(view, props);
    return Meanwhile ? createElement(Meanwhile, { failed }) : null;
  }
  return Object.assign(OnDemand, { preload });
}

/** A screen that waits for its data looks idle, but code loaded then would hold up its drawing. */
export async function nothingToDo() {
  do await new Promise((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(resolve));
  while (await awaitAnswers());
}

/** Loads the code of every other view, piece by piece, while the app has nothing to do. */
export async function loadRestWhenIdle() {
  for (const preload of preloads) {
    await nothingToDo();
    await preload();
  }
}
