import { memberNamed } from '@server/world/members';
import { member, renderApp, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { translationConfig } from '@/core/language/translations';
import { openArea } from '@/core/navigation/areas';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

beforeEach(async () => {
  await signIn();
  renderApp();
  await screen.findByText('Log Out');
  openArea('menu', 'LanguageSettings');
});
afterEach(() => jest.restoreAllMocks());

test('a pick reaches the account, and is tracked once it has', async () => {
  const track = jest.spyOn(productAnalytics, 'track');
  await member.click(await screen.findByText('German'));
  await waitFor(() => expect(track).toHaveBeenCalledWith('language_updated', { language: 'de' }));
  expect(memberNamed(standIn.world, 'maya').settings.language).toBe('de');
});

test('only a reload that worked is reported as one', async () => {
  await member.click(await screen.findByLabelText('Refresh'));
  await screen.findByText('Languages refreshed!');

  jest
    .spyOn(translationConfig.services.backendConnector.backend, 'read')
    .mockImplementation((_language, _namespace, answer) =>
      (answer as (failure: Error) => void)(new Error('Offline')),
    );
  await member.click(screen.getByLabelText('Refresh'));
  await screen.findByText('Could not refresh the languages.');
});
