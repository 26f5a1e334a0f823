import type { ComponentType } from 'react';
import type { Gender, Zodiac } from '@/api/enums';
import type { Tap } from './taps';

/** A row of the catalogue. Its texts are translation keys. */
export type Card = {
  title: string;
  subtitle?: string;
  /** The function gets the member's own gender. */
  picture: number | ((gender: Gender) => number);
  /** A card that leads nowhere yet is not drawn. */
  tap: Tap;
  haptic?: false;
  Corner?: ComponentType;
  /** Gives the card its "AI Hints" button. */
  zodiac?: Zodiac;
};
