import { getFlagForLang } from './getFlagForLang';

/** A language's flag as a view, for a screen that loads the drawings on demand. */
export function Flag({ code, width, height }: { code: string; width: number; height: number }) {
  return getFlagForLang(code, width, height);
}
