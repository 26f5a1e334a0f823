import { memberNamed } from '@server/world/members';
import { screen, waitFor } from '@testing-library/react';
import { navigationRef } from '@/core/navigation/routes';
import { member, renderApp, signIn, standIn } from './bed';

export const record = (username: string) => memberNamed(standIn.world, username);

export const press = async (name: string | RegExp) =>
  member.click(await screen.findByRole('button', { name }));

/** Starts the app in the menu, from where every screen can be opened by name. */
export async function startInMenu(username = 'maya') {
  await signIn(username);
  renderApp('/menu');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Menu'));
}
