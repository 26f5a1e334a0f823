import { Fragment, type ReactElement } from 'react';
import { CardFeed } from '@/ui/layout/CardFeed';
import { useWidth } from '@/ui/layout/windowSize';

type Props = {
  children: ReactElement[];
  filler: ReactElement;
  /** Fewer tiles are filled up to this number; one more filler always follows. */
  fillTo?: number;
};

/** The member's own photos or videos, and the empty places after them. */
export function TileGrid({ children, filler, fillTo = 5 }: Props) {
  const length = Math.max(fillTo - children.length, 0) + 1;
  return (
    <CardFeed>
      {children}
      {Array.from({ length }, (_, place) => (
        <Fragment key={place}>{filler}</Fragment>
      ))}
    </CardFeed>
  );
}

/** The width at which three tiles fill a row. `spare` is all beside them: on a sheet, its padding and two gaps. */
export function useTileSize(spare = 24) {
  // Rounded down, or a phone's rounding to pixels could push the third tile into the next row.
  return Math.floor((useWidth() - spare) / 3);
}
