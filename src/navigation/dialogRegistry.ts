import type { Dialogs } from '@/core/dialogs';
import { onDemand } from '@/core/onDemand';
import type { DialogRow } from '@/ui/dialogs/DialogStack';

type Registry = {
  [Name in keyof Dialogs]: DialogRow<Dialogs[Name] extends undefined ? object : Dialogs[Name]>;
};

export const dialogRegistry: Registry = {
  ConfirmModal: { view: onDemand(async () => (await import('@/ui/dialogs/ConfirmModal')).ConfirmModal) },
  OptionsModal: { view: onDemand(async () => (await import('@/ui/dialogs/OptionsModal')).OptionsModal) },
};
