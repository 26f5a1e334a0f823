import { member, renderView } from '@test/bed';
import { screen } from '@testing-library/react';
import { useUiStore } from '@/core/stores/useUiStore';
import { AudioSettings } from './AudioSettings';
import { AppNotifSettings } from './notifications/AppNotifSettings';

const positions = () => screen.getAllByRole<HTMLInputElement>('switch').map(({ checked }) => checked);

test('a sound that the stored map lacks shows as on, as it plays', async () => {
  useUiStore.setState({ audioSettings: { TabButtons: false } });
  renderView(<AudioSettings />);
  expect(positions()).toEqual([true, true, true, false]);
  await member.click(screen.getByLabelText('Hot Like sound'));
  expect(useUiStore.getState().audioSettings).toEqual({ HotLikeSound: false, TabButtons: false });
});

test("each banner's switch writes the flag that it shows", async () => {
  renderView(<AppNotifSettings />);
  for (const [place, control] of screen.getAllByRole('switch').entries()) {
    await member.click(control);
    expect(positions()).toEqual(Array.from({ length: 7 }, (_, other) => other > place));
  }
});
