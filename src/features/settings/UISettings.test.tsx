import { member, renderView, signIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { UISettings } from './UISettings';

const stored = (key: string) => JSON.parse(localStorage.getItem(key) ?? '{}').state;

beforeEach(() => signIn());

test.each([
  ['Drawer navigation', 'ui-storage', 'navigationType', 'tabs', 'drawer'],
  ['Blur message attachments', 'blurimages-storage', 'blurImages', false, true],
  ['Hide tabs on scroll', 'ui-storage', 'hideTabBarOnScroll', false, true],
  ['Video previews', 'ui-storage', 'videoPreviews', false, true],
  ['Video auto play', 'video-storage', 'autoPlay', false, true],
  ['Match videos', 'ui-storage', 'matchVideos', false, true],
  ['AI chat coach', 'ui-storage', 'aiChatCoach', false, true],
  ['AI photo coach', 'ui-storage', 'aiPhotoCoach', false, true],
  ['Reel match controls', 'ui-storage', 'reelMatchControls', false, true],
  ['Notifications alert', 'ui-storage', 'showPushWarning', false, true],
  ['Auto open', 'ui-storage', 'autoOpenPopularityModals', false, true],
])('"%s" starts on, and each flip is kept in %s as %s', async (label, key, field, off, on) => {
  renderView(<UISettings />);
  const control = screen.getByLabelText(label);
  expect(control).toBeChecked();

  await member.click(control);
  await waitFor(() => expect(stored(key)[field]).toBe(off));
  expect(control).not.toBeChecked();

  await member.click(control);
  await waitFor(() => expect(stored(key)[field]).toBe(on));
});

test('a theme picked in the list is stored and tracked, and is no answer to the chooser', async () => {
  const track = jest.spyOn(productAnalytics, 'track');
  renderView(<UISettings />);
  await member.click(screen.getByText('Blue'));

  expect(await screen.findByRole('radio', { name: 'Blue', checked: true })).toBeVisible();
  expect(useAuthStore.getState().theme).toBe('blue');
  expect(useUiStore.getState().preferredTheme).toBeUndefined();
  expect(track).toHaveBeenCalledWith('ui_theme_changed', { uiTheme: 'blue' });
});
