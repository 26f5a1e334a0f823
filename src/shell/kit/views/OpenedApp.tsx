import { useEffect } from 'react';
import { openModal } from '@/core/navigation/dialogs';
import { App } from '@/shell/App';
import type { Opening } from './opening';

// The table of samples has checked that the parameters fit the name.
const openByName = openModal as (name: string, params?: object) => void;

export function OpenedApp({ state, dialog }: Opening) {
  useEffect(() => {
    if (dialog) openByName(dialog.name, dialog.params);
  }, [dialog]);
  return <App startOn={state} />;
}
