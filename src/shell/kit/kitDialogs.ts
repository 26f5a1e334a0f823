/*
 * Adds the kit's two sample dialogs to the app's registry and declares their names, so that
 * openModal accepts them.
 */
import { dialogRegistry } from '@/navigation/dialogRegistry';
import { rise } from '@/ui/dialogs/transitions';
import { MemberGridDialog } from './ListSamples';
import { MemberSample } from './MemberSample';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    /** Optional, since only the kit page has it. */
    MemberSample?: undefined;
    MemberGridDialog?: undefined;
  }
}

/**
 * The app's dialogs are spread first, so a kit entry of the same name would win.
 */
export const kitDialogs = {
  ...dialogRegistry,
  MemberSample: { view: MemberSample, transition: rise },
  MemberGridDialog: { view: MemberGridDialog },
};
