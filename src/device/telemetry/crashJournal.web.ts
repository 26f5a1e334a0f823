import type { CrashJournal } from './crashJournal';

/** Browsers report nothing. */
export const crashJournal: CrashJournal = {
  async identify() {},
  write() {},
  report() {},
};
