import { memberNamed } from '@server/world/members';
import { member, renderView, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { useReviewStore } from '@/core/stores/useReviewStore';
import { trackingPermission } from '@/device/telemetry/trackingPermission';
import { PrivacySettings } from './PrivacySettings';

const stored = () => memberNamed(standIn.world, 'maya').settings;
const control = (name: string) => screen.getByLabelText(name);
const flip = async (name: string) => member.click(await screen.findByLabelText(name));

beforeEach(() => signIn());
afterEach(() => jest.restoreAllMocks());

test('quick flips lose no choice, although a confirmation arrives between them', async () => {
  renderView(<PrivacySettings />);
  await flip('Incognito Mode');
  await flip('Friends');
  await waitFor(() => expect(stored().incognito).toBe(true));
  await flip('Matches');
  await flip('All members');

  await waitFor(() => expect(stored().messages.allowNewFrom).toEqual(['MATCHES', 'FRIENDS']));
  expect(sent('updateSettings')[0]?.variables).toEqual({ settings: { incognito: true } });
  expect(control('Incognito Mode')).toBeChecked();
});

test('a failed load can be tried again', async () => {
  standIn.control.fail('meSettings', 'Not now.', 1);
  renderView(<PrivacySettings />);
  await member.click(await screen.findByText('Retry'));
  expect(await screen.findByLabelText('Show online status')).toBeChecked();
});

test('review requests forget their last date only when they are turned on', async () => {
  const lastCheckDate = new Date().toISOString();
  useReviewStore.setState({ lastCheckDate });
  renderView(<PrivacySettings />);
  await flip('Reviews requests');
  expect(useReviewStore.getState()).toMatchObject({ reviewsOn: false, lastCheckDate });
  await flip('Reviews requests');
  expect(useReviewStore.getState()).toMatchObject({ reviewsOn: true, lastCheckDate: null });
});

describe('"Personalized ads"', () => {
  beforeEach(() => void renderView(<PrivacySettings />));

  test('moves with the answer to the consent form, both ways', async () => {
    await flip('Personalized ads');
    const consent = await screen.findByText('Consent');
    expect(control('Personalized ads')).not.toBeChecked();
    await member.click(consent);
    await waitFor(() => expect(control('Personalized ads')).toBeChecked());

    await flip('Personalized ads');
    await member.click(await screen.findByText('Do not consent'));
    await waitFor(() => expect(control('Personalized ads')).not.toBeChecked());
  });

  test('tells of a form that cannot be shown', async () => {
    standIn.control.setConsentForm('unreachable');
    await flip('Personalized ads');
    await screen.findByText('Error showing ads consent form');
  });

  test('needs tracking, and offers the way to it', async () => {
    jest.spyOn(trackingPermission, 'ask').mockResolvedValue(false);
    await flip('Personalized ads');
    await screen.findByText('You need to allow tracking to show personalized ads.');
    expect(screen.getByText('Allow tracking')).toBeVisible();
    expect(control('Personalized ads')).not.toBeChecked();
  });
});
