import { OPEN_FILTER, readSlider, sliders } from './filterFields';

test.each([
  ['distance', { distance: 250 }, '250 km', true],
  ['distance', { distance: 500 }, '500+ km', false],
  ['distance', { distance: 505 }, '505+ km', false],
  ['age', {}, '18 - 65+', false],
  ['age', { minAge: 30 }, '30 - 65+', true],
  ['weight', { maxWeight: 80 }, '30 - 80', true],
] as const)('the %s slider at %j reads "%s"', (name, change, label, inUse) => {
  expect(readSlider(sliders[name], { ...OPEN_FILTER, ...change })).toEqual({ label, inUse });
});
