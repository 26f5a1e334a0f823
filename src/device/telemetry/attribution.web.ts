import type { Attribution } from './attribution';

/** In a browser nothing was installed. */
export const attribution: Attribution = {
  start() {},
  setUserId() {},
};
