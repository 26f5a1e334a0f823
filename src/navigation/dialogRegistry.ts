import type { Dialogs } from '@/core/dialogs';
import type { DialogRow } from '@/ui/dialogs/DialogStack';

type Registry = {
  [Name in keyof Dialogs]: DialogRow<Dialogs[Name] extends undefined ? object : Dialogs[Name]>;
};

/** One row a dialog: `Name: { view: onDemand(async () => (await import('…')).Name) }`. */
export const dialogRegistry: Registry = {};
