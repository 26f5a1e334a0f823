import { createContext } from 'react';
import { create } from 'zustand';
import { onReset } from '@/core/stores/reset';

/**
 * Every dialog's name with its parameters, which reach it as its props. Its own file adds it:
 * `declare module '@/core/navigation/dialogs' { interface Dialogs { ConfirmModal: Props } }`, `undefined` for none.
 */
export interface Dialogs {}

export type DialogName = keyof Dialogs;

/** The parameters can be left out only where none is required. */
export type ParamsArgument<Params> = undefined extends Params ? [params?: Params] : [params: Params];

export type OpenDialog = {
  id: number;
  name: DialogName;
  params: object | undefined;
  /** It is closed, and still drawn until its animation has ended. */
  leaving: boolean;
};

export const DIALOG_ANIMATION_TIME = 400;

/** The newest dialog is the last. */
export const useDialogs = create<OpenDialog[]>(() => []);

/** The id of the dialog that a component stands in. */
export const OwnDialogId = createContext<number | undefined>(undefined);

const change = (next: (dialogs: OpenDialog[]) => OpenDialog[]) => useDialogs.setState(next, true);
const staying = () => useDialogs.getState().filter(({ leaving }) => !leaving);

onReset(() => change(() => []));

let lastId = 0;
let lastClosing = Promise.resolve();

export function openModal<Name extends DialogName>(name: Name, ...[params]: ParamsArgument<Dialogs[Name]>) {
  change((dialogs) => [...dialogs, { id: ++lastId, name, params, leaving: false }]);
}

export const isModalOpen = (name: DialogName) => staying().some((dialog) => dialog.name === name);

/** Gives a function that tells whether every open dialog was there already at this moment. */
export function watchDialogs() {
  const newest = lastId;
  return () => staying().every(({ id }) => id <= newest);
}

/** Runs `then` once, as soon as the open dialog of that name is closed in whatever way. */
export function whenClosed(name: DialogName, then: () => void) {
  const stop = useDialogs.subscribe(() => {
    if (isModalOpen(name)) return;
    stop();
    then();
  });
}

/** Closes the top dialog, or the topmost of that name; `then` runs once, when the animation has ended. */
export function closeModal(name?: DialogName, then?: () => void) {
  const candidates = staying().filter((dialog) => !name || dialog.name === name);
  close(candidates.slice(-1), then);
}

/** Closes this one dialog and says whether it was open; only if so does `then` run. */
export function closeDialog(id: number, then?: () => void) {
  const dialog = staying().find((open) => open.id === id);
  if (dialog) close([dialog], then);
  return dialog !== undefined;
}

/** Closes every dialog; `then` runs once, when the animation has ended, and at once when none is open. */
export function closeAllModals(then?: () => void) {
  close(staying(), then);
}

/** For a dialog that leads on to a screen or another dialog: nothing navigates under a closing dialog. */
export function leaveDialogs(then: () => void, delay = 0) {
  closeAllModals(delay ? () => setTimeout(then, delay) : then);
}

function close(closing: OpenDialog[], then?: () => void) {
  if (useDialogs.getState().length === 0) return then?.();

  if (closing.length > 0) {
    const goes = ({ id }: OpenDialog) => closing.some((dialog) => dialog.id === id);
    change((dialogs) => dialogs.map((dialog) => (goes(dialog) ? { ...dialog, leaving: true } : dialog)));
    lastClosing = new Promise((resolve) =>
      setTimeout(() => {
        change((dialogs) => dialogs.filter((dialog) => !goes(dialog)));
        resolve();
      }, DIALOG_ANIMATION_TIME),
    );
  }
  void lastClosing.then(then);
}
