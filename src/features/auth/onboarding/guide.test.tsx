import { memberNamed } from '@server/world/members';
import { member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { browserWithNotifications } from '@test/notifications';
import { screen, waitFor } from '@testing-library/react';
import { isModalOpen } from '@/core/navigation/dialogs';
import { goBack, navigate, navigationRef } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

const { control } = standIn;
const maya = () => memberNamed(standIn.world, 'maya');
const statuses = () => sent('setOnboardingStatus').map(({ variables }) => variables.status);
const reach = (route: string) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));

async function answer(name: string) {
  await screen.findByText('Exit onboarding guide?');
  await pass(600);
  await press(name);
  await pass(500);
}

async function openGuide() {
  await signIn();
  useOnboardingStore.setState({ onboardingStarted: true });
  renderApp();
  await screen.findByText(/^Maya Lindgren/);
  navigate('Settings');
  await member.click(await screen.findByText('Onboarding guide'));
  await screen.findByText('Hi maya, Welcome to Talvoren!');
}

afterEach(() => jest.restoreAllMocks());

test('the whole guide, for a member with a push token', async () => {
  const track = jest.spyOn(productAnalytics, 'track');
  browserWithNotifications('granted');
  await openGuide();
  await waitFor(() => expect(useAuthStore.getState().deviceToken).toBeTruthy());
  await press('Continue');
  await reach('OnboardingVideos');
  await press('Upload video now');
  await reach('AddReelScreen');
  goBack();
  await reach('OnboardingVideos');
  await press('Continue');
  await press('Yes');
  await screen.findByText('Tap this button if you like someone!');
  await press('Continue');
  await screen.findByText('25%');
  await press('Continue');
  await screen.findByText('You get one free Snap Flirt every day!');
  await press('Try Snap Flirt now!');
  await reach('SnapFlirtScreen');
  goBack();
  await reach('OnboardingSnapFlirt');
  await press('Continue');
  await press('Finish');

  await reach('Settings');
  await waitFor(() => expect(statuses()).toEqual(['started', 'finished']));
  expect(useOnboardingStore.getState()).toMatchObject({ finishedOnboarding: true, onboardingSkipped: false });
  expect(sent('match')).toEqual([]);
  expect(track.mock.calls.map(([event]) => event).filter((event) => event.startsWith('onboarding_'))).toEqual(
    [
      'onboarding_started',
      'onboarding_welcome_continue_pressed',
      'onboarding_upload_video_pressed',
      'onboarding_videos_continue_pressed',
      'onboarding_matching_continue_pressed',
      'onboarding_likestreak_continue_pressed',
      'onboarding_snapflirt_try_pressed',
      'onboarding_snapflirt_continue_pressed',
      'onboarding_finished',
    ],
  );
});

test('the cross asks first, and then closes all steps whatever the server answers', async () => {
  control.fail('setOnboardingStatus', 'Not now.');
  await openGuide();
  await press('Continue');
  await press('Enable notifications');
  await screen.findByText('Failed to enable push notifications. Please try again later.');
  await press('Close');
  await answer('Cancel');
  await reach('OnboardingNotifications');

  await press('Close');
  await answer('Confirm');
  await reach('Settings');
  await waitFor(() => expect(statuses()).toEqual(['started', 'skipped']));
  expect(useOnboardingStore.getState()).toMatchObject({ finishedOnboarding: false, onboardingSkipped: true });
  expect(screen.queryByText('Not now.')).toBeNull();
});

test('a member without a photo is asked for one, and may skip the guide without a status', async () => {
  maya().profilePhotoUploadId = undefined;
  await openGuide();
  await press('Skip for now');
  await reach('Settings');
  expect(useOnboardingStore.getState().onboardingSkipped).toBe(true);

  await member.click(screen.getByText('Onboarding guide'));
  await press('Add a photo');
  expect(isModalOpen('PhotoModal')).toBe(true);
  await waitFor(() => expect(statuses()).toEqual(['started', 'started']));
});

describe('enabling notifications', () => {
  async function enable() {
    await openGuide();
    await press('Continue');
    browserWithNotifications('granted');
    await press('Enable notifications');
  }

  test('leads on', async () => {
    await enable();
    await screen.findByText('Push notifications enabled!');
    await reach('OnboardingVideos');
  });

  test('does not bring back a guide that was closed meanwhile', async () => {
    control.lag('mutation', 60_000);
    await enable();
    await press('Close');
    await answer('Confirm');
    await reach('Settings');
    control.clearFaults();
    await screen.findByText('Push notifications enabled!');
    await pass(1000);
    expect(navigationRef.getCurrentRoute()?.name).toBe('Settings');
  });
});
