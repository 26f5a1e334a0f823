import { applyColorMatrix } from '@/device/pictures/applyColorMatrix';
import { photoFilters } from './photoFilters';

test.each([
  ['No Filter', [200, 100, 50, 255]],
  ['Greyscale', [118, 118, 118, 255]],
  ['Bright 1', [238, 116, 55, 255]],
  ['Juno', [200, 56, 50, 255]],
  ['Gingham', [255, 255, 150, 255]],
])('%s turns an orange pixel into %j', (name, expected) => {
  const pixels = Uint8ClampedArray.of(0, 0, 0, 0, 200, 100, 50, 255);
  applyColorMatrix(pixels, photoFilters.find((filter) => filter.name === name)?.filter ?? []);
  expect([...pixels]).toEqual([0, 0, 0, 0, ...expected]);
});
