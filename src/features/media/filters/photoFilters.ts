import type { ColorMatrix } from '@/device/pictures/FilteredPicture.types';
import type { TextKey } from '@/model/translate';

export type PhotoFilter = { name: TextKey; filter: ColorMatrix };

const filterOf = (name: TextKey, red: number[], green: number[], blue: number[]): PhotoFilter => ({
  name,
  filter: [...red, ...green, ...blue, 0, 0, 0, 1, 0],
});

const luma = [0.2126, 0.7152, 0.0722, 0, 0];

export const noFilter = filterOf('No Filter', [1, 0, 0, 0, 0], [0, 1, 0, 0, 0], [0, 0, 1, 0, 0]);

// prettier-ignore
export const photoFilters = [
  noFilter,
  filterOf('Bright 1', [1.22, 0, 0, 0, -0.022], [0, 1.22, 0, 0, -0.022], [0, 0, 1.22, 0, -0.022]),
  filterOf('Bright 2', [1.23, 0.185, 0.045, 0, 0], [0.084, 1.3, 0.04, 0, 0], [0.065, 0.129, 1.17, 0, 0]),
  filterOf('Sepia', [0.63, 0.506, 0.124, 0, -0.015], [0.23, 0.822, 0.11, 0, -0.015], [0.179, 0.351, 0.456, 0, -0.015]),
  filterOf('Color 1', [1.54, -0.488, -0.049, 0, 0], [-0.145, 1.19, -0.049, 0, 0], [-0.145, -0.488, 1.63, 0, 0]),
  filterOf('Color 2', [2.19, -0.696, -0.07, 0, 0], [-0.207, 1.7, -0.07, 0, 0], [-0.207, -0.696, 2.33, 0, 0]),
  filterOf('Juno', [1, 0, 0, 0, 0], [-0.4, 1.3, -0.4, 0.2, -0.1], [0, 0, 1, 0, 0]),
  filterOf('Greyscale', luma, luma, luma),
  filterOf('Gingham', [2, 0, 0, 0, 0], [1, 1, 0, 0, 0], [0.5, 0, 1, 0, 0]),
  filterOf('Mayfair', [1, 1, 0.5, 0, 0], [0, 0.5, 1, 0, 0], [0.5, 0.5, 1, 0, 0]),
  filterOf('Valencia', [1, 0, 0, 0, 0], [-0.2, 1, 0, 0, 0], [-0.8, 1.6, 1, 0, 0]),
];
