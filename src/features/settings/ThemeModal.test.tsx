import { member, renderView } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { openModal, useDialogs } from '@/core/navigation/dialogs';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';

const allClosed = () => waitFor(() => expect(useDialogs.getState()).toEqual([]));

test.each([
  ['Light', 'light'],
  ['Dark', 'dark'],
])('"%s" is remembered as the answer, and closes every dialog', async (label, theme) => {
  useAuthStore.getState().setTheme('purple');
  renderView(null);
  openModal('ConfirmModal', { onConfirm() {} });
  openModal('ThemeModal');
  await member.click(await screen.findByText(label));

  await allClosed();
  expect(useAuthStore.getState().theme).toBe(theme);
  expect(useUiStore.getState().preferredTheme).toBe(theme);
});

test('closing it is no answer', async () => {
  renderView(null);
  openModal('ThemeModal');
  await member.click(await screen.findByRole('button', { name: 'Close' }));

  await allClosed();
  expect(useUiStore.getState().preferredTheme).toBeUndefined();
});
