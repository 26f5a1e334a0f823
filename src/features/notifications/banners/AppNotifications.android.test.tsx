import { memberNamed } from '@server/world/members';
import { allowBanners, press, renderApp, signIn, standIn } from '@test/android/bed';
import { screen } from '@testing-library/react-native';
import { AppNotifType } from './appNotif';
import { addNotifications } from './queue';

test('a timed banner and the unlock offer are drawn above the app', async () => {
  allowBanners();
  await signIn();
  addNotifications(memberNamed(standIn.world, 'maya')._id, [
    { id: 'gifts', type: AppNotifType.GiftsNotif, title: 'Gifts', message: '', payload: '', timer: 60_000 },
    { id: 'unlock-chat', type: AppNotifType.UnlockChat, title: '', message: '', payload: 'chat' },
  ]);
  renderApp();
  await press('Close notification');
  await screen.findByText(/Unable to receive reply/);
});
