import { member, renderView, signIn } from '@test/bed';
import { act, render, screen, waitFor } from '@testing-library/react';
import { ME } from '@/api/main/me';
import { changeMe, meVariables } from '@/core/members/useMe';
import { ThemeProvider } from '@/core/theme/ThemeProvider';
import { darkStyledTheme, themeChoices } from '@/core/theme/themes';
import { DAY, HOUR, MINUTE, SECOND } from '@/model/dates';
import { Button } from './controls/Button';
import { StyledChip } from './controls/StyledChip';
import { StyledRNTextInput } from './controls/StyledRNTextInput';
import { Touchable } from './controls/Touchable';
import { Col } from './layout/Col';
import { ScreenWrapper } from './layout/ScreenWrapper';
import { MemberAvatar } from './pictures/MemberAvatar';
import { StyledTextResized } from './text/StyledTextResized';
import { Counter } from './widgets/Counter';

test.each([
  [
    <Col key="" testID="box" paddingTop={0} width={undefined} />,
    { paddingTop: 0, paddingLeft: '10px', width: '100%' },
  ],
  [
    <ScreenWrapper key="" testID="box" padding={0} />,
    { paddingTop: '10px', paddingBottom: '90px', paddingLeft: 0 },
  ],
])('a box keeps the defaults that it is not given (%#)', (box, style) => {
  render(box);
  expect(screen.getByTestId('box')).toHaveStyle(style);
});

test.each([
  ['Spotlights', 16],
  ['Achievement', 12.8],
  ['Notification', 11.2],
  ['Achievement today', 10.24],
  ['A few short words too', 11.2],
])('"%s" is drawn at size %d', (text, size) => {
  render(<StyledTextResized text={text} maxCharacters={10} maxTotalCharacters={16} />);
  expect(parseFloat(screen.getByText(text).style.fontSize)).toBeCloseTo(size);
});

test.each([undefined, darkStyledTheme.colors.gradientGold])(
  'a button acts only while enabled (%j)',
  (gradients) => {
    const onPress = jest.fn();
    const { rerender } = render(<Button title="Go" gradients={gradients} onPress={onPress} disabled />);
    screen.getByRole('button').click();
    rerender(<Button title="Go" gradients={gradients} onPress={onPress} />);
    screen.getByRole('button').click();
    expect(onPress.mock.calls).toEqual([[]]);
  },
);

test('Enter and the space bar press what is no plain button too', async () => {
  const onPress = jest.fn();
  render(<Touchable role="radio" onPress={onPress} />);
  await member.tab();
  await member.keyboard('{Enter} ');
  expect(onPress).toHaveBeenCalledTimes(2);
});

test("a button's own colour goes before that of its kind", () => {
  render(<Button title="Go" kind="accent" buttonColor="rgb(1, 2, 3)" />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: 'rgb(1, 2, 3)' });
  expect(screen.getByText('Go')).toHaveStyle({ color: darkStyledTheme.colors.white });
});

test('a chip removes rather than edits, and is no button when it does neither', async () => {
  const [onClose, onEdit] = [jest.fn(), jest.fn()];
  render(
    <>
      <StyledChip onClose={onClose} onEdit={onEdit}>
        Hiking
      </StyledChip>
      <StyledChip>Chess</StyledChip>
    </>,
  );
  await member.click(screen.getByRole('button'));
  expect([onClose.mock.calls, onEdit.mock.calls]).toEqual([[[]], []]);
});

test.each(Object.entries(themeChoices))(
  "%s: a field's text is dark on its light ground, else the theme's",
  (_, theme) => {
    render(
      <ThemeProvider theme={theme}>
        <StyledRNTextInput placeholder="Plain" />
        <StyledRNTextInput placeholder="On a card" backgroundColor={theme.paperBg} />
      </ThemeProvider>,
    );
    const [red] = screen.getByLabelText('Plain').style.color.match(/\d+/) ?? [];
    expect(Number(red)).toBeLessThan(50);
    expect(screen.getByLabelText('On a card')).toHaveStyle({ color: theme.textInput.fg });
  },
);

test('the online dot goes when the viewer hides their own state', async () => {
  await signIn();
  const client = renderView(
    <MemberAvatar size={50} member={{ lastActive: Date.now(), showOnlineStatus: null }} />,
  );
  await client.query({ query: ME, variables: meVariables });
  expect(screen.getByLabelText('Online')).toBeInTheDocument();

  changeMe(client, { showOnlineStatus: false });
  await waitFor(() => expect(screen.queryByLabelText('Online')).toBeNull());
});

test('a record that was fetched without the setting shows no online dot', () => {
  renderView(<MemberAvatar size={50} member={{ lastActive: Date.now() }} />);
  expect(screen.queryByLabelText('Online')).toBeNull();
});

describe('a counter', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    [2 * DAY + 5 * MINUTE, '2 days left'],
    [2 * DAY - SECOND, '47:59:59'],
    [HOUR + 2 * MINUTE + 3 * SECOND, '01:02:03'],
    [9 * MINUTE + 5 * SECOND, '09:05'],
    [-SECOND, ''],
    [NaN, ''],
  ])('with %d ms left shows "%s"', (left, text) => {
    expect(render(<Counter expiresDate={Date.now() + left} />).container.textContent).toBe(text);
  });

  test('ticks, and is gone with its timer at the end', () => {
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
    const stop = jest.spyOn(globalThis, 'clearInterval');
    const { container } = render(<Counter expiresDate={Date.now() + 2 * SECOND} />);
    act(() => jest.advanceTimersByTime(SECOND));
    expect(container).toHaveTextContent('00:01');
    act(() => jest.advanceTimersByTime(SECOND));
    expect(container).toBeEmptyDOMElement();
    expect(stop).toHaveBeenCalled();
  });
});
