import type { ReactNode } from 'react';
import { dialogRegistry } from '@/navigation/dialogRegistry';
import { rise, swing } from '@/ui/dialogs/transitions';

type Props = { content: ReactNode };

declare module '@/core/dialogs' {
  // Optional, since only the kit page has them.
  interface Dialogs {
    KitRisingModal?: Props;
    KitSwingingModal?: Props;
  }
}

const Bare = ({ content }: Props) => content;

/** The app's dialogs, and two that are nothing but a transition. */
export const kitDialogs = {
  ...dialogRegistry,
  KitRisingModal: { view: Bare, transition: rise },
  KitSwingingModal: { view: Bare, transition: swing },
};
