import { render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Ground, OnPicture } from '@/core/theme/Ground';
import { readableColor } from '@/core/theme/readable';
import { ThemeProvider } from '@/core/theme/ThemeProvider';
import { type StyledTheme, themeChoices } from '@/core/theme/themes';
import { contrast } from '@/model/colors';
import { AppearChip } from '@/ui/controls/AppearChip';
import { Button } from '@/ui/controls/Button';
import { StyledAlert } from '@/ui/feedback/StyledAlert';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from './StyledText';

function colorOf(theme: StyledTheme, view: ReactNode) {
  const { unmount } = render(<ThemeProvider theme={theme}>{view}</ThemeProvider>);
  const channels = screen.getByText('Hi').style.color.match(/\d+/g) ?? [];
  unmount();
  return `#${channels
    .slice(0, 3)
    .map((channel) => Number(channel).toString(16).padStart(2, '0'))
    .join('')}`;
}

const hi = (color?: string, shadow?: string) => (
  <StyledText color={color} shadow={shadow}>
    Hi
  </StyledText>
);

test.each([
  ['black', 'white', 21],
  ['#777777', '#FFF', 4.48],
  ['#f711b9', '#f711b9', 1],
])('the contrast of %s and %s is %d', (color, other, ratio) => {
  expect(contrast(color, other)).toBeCloseTo(ratio);
});

describe.each(Object.entries(themeChoices))('in %s', (_, theme) => {
  const { colors } = theme;
  test('every text can be read on its ground', () => {
    const views = {
      screen: [hi(colors.gray), theme.screenBg],
      hint: [hi(theme.textInput.placeholderColor), theme.screenBg],
      card: [<Paper key="">{hi(colors.primary)}</Paper>, theme.paperBg],
      icon: [
        <Paper key="">
          <ReadableIcon
            Icon={({ color }) => <Text style={{ color }}>Hi</Text>}
            size={24}
            color={colors.orange}
          />
        </Paper>,
        theme.paperBg,
      ],
      chip: [<AppearChip key="">Hi</AppearChip>, theme.appearChipBg],
      alert: [
        <StyledAlert key="" severity="success">
          {hi(colors.white)}
        </StyledAlert>,
        colors.green,
      ],
      button: [<Button key="" title="Hi" buttonColor={colors.orange} textColor="white" />, colors.orange],
      gradient: [<Button key="" title="Hi" gradients={colors.gradientGold} />, colors.gradientGold[0]],
      panel: [
        <Ground key="" color={colors.darkPurple}>
          {hi()}
        </Ground>,
        colors.darkPurple,
      ],
    } as const;
    const faint = Object.entries(views).filter(
      ([, [view, ground]]) => (contrast(colorOf(theme, view), ground) ?? 0) < 2,
    );
    expect(faint.map(([name]) => name)).toEqual([]);
  });
});

test('a faint colour keeps its hue, and a glyph changes less than a text', () => {
  const { light, dark } = themeChoices;
  const { orange, gray } = light.colors;
  expect(readableColor(orange, light.paperBg, light)).toBe('#916c1a');
  expect(readableColor(orange, light.paperBg, light, 'glyph')).toBe('#b68721');
  expect(readableColor(gray, dark.screenBg, dark)).toBe(gray);
});

test.each([
  ['one that can be read', hi('#cd5146'), '#cd5146'],
  ['white, which is for pictures', <Paper key="">{hi('#FFF')}</Paper>, '#ffffff'],
  ['one with a shadow', hi('#F2B42C', 'black'), '#f2b42c'],
  ['one over a picture', <OnPicture key="">{hi('#F2B42C')}</OnPicture>, '#f2b42c'],
  [
    'one on a shade',
    <Paper key="" backgroundColor="#0009">
      {hi('#F2B42C')}
    </Paper>,
    '#f2b42c',
  ],
])('a colour is kept: %s', (_, view, color) => {
  expect(colorOf(themeChoices.light, view)).toBe(color);
});
