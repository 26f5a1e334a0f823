/*
 * Checks the text and the colour of each popularity band at its lowest and highest value.
 * Neighbouring rows meet without a gap, so a shifted limit makes a row fail; 120 shows that the
 * top band goes on above 100.
 */
import { lightStyledTheme as theme } from '@/core/theme/themes';
import { getPopularityColor, getPopularityText } from './popularity';

test.each([
  [0, 9, 'Very low', 'red'],
  [10, 29, 'Low', 'orange'],
  [30, 49, 'Medium', 'blue'],
  [50, 69, 'High', 'green'],
  [70, 89, 'Popular', 'purple'],
  [90, 120, 'Very popular', 'pink'],
] as const)('from %i to %i a member is "%s", in %s', (least, most, text, color) => {
  for (const popularity of [least, most]) {
    expect(getPopularityText(popularity)).toBe(text);
    expect(getPopularityColor(popularity, theme)).toBe(theme.colors[color]);
  }
});
