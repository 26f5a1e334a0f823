import type { ComponentType } from 'react';
import type { Gender, Zodiac } from '@/api/enums';
import type { TextKey } from '@/model/translate';
import type { Tap } from './taps';

/** A row of the catalogue. */
export type Card = {
  title: TextKey;
  subtitle?: TextKey;
  /** The function gets the member's own gender. */
  picture: number | ((gender: Gender) => number);
  tap: Tap;
  haptic?: false;
  Corner?: ComponentType;
  /** Gives the card its "AI Hints" button. */
  zodiac?: Zodiac;
};
