import { useUiStore } from '@/core/stores/useUiStore';
import { wait } from '@/core/timers';
import { appAnalytics } from '@/device/telemetry/appAnalytics';
import { crashJournal } from '@/device/telemetry/crashJournal';
import { createRouteTracker } from './routeTracking';

test('reports each new route once, but not the one at the start, also when a report fails', async () => {
  const views = jest.spyOn(appAnalytics, 'logScreenView').mockRejectedValueOnce(new Error('offline'));
  const lines = jest.spyOn(crashJournal, 'write');
  const track = createRouteTracker();

  for (const name of ['Chats', 'ChatScreen', 'ChatScreen', 'Chats']) track(name);
  expect(useUiStore.getState().currentRouteName).toBe('Chats');

  await wait(0);
  expect(views.mock.calls.flat()).toEqual(['ChatScreen', 'Chats']);
  expect(lines.mock.calls.flat()).toEqual(['Current route name: ChatScreen', 'Current route name: Chats']);
});
