import type { Ref } from 'react';

/** Five numbers for each of red, green, blue and alpha: the weights of the four, and what is added (0 to 1). */
export type ColorMatrix = number[];

export type Snapshots = {
  /** Writes the picture as it is on the screen into the cache, as PNG. Gives its address; none while it is not drawn. */
  take(fileName: string): Promise<string | undefined>;
};

/** The picture covers a square of `size` points. */
export type FilteredPictureProps = { uri: string; matrix: ColorMatrix; size: number; ref?: Ref<Snapshots> };
