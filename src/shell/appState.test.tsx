import { allowBanners, answersDrawn, sent, signIn, standIn } from '@test/bed';
import { waitFor } from '@testing-library/react';
import { AppState, type AppStateStatus } from 'react-native';
import { createClient } from '@/core/client/createClient';
import { useAuthStore } from '@/core/stores/useAuthStore';
import * as adConsent from '@/core/telemetry/useAdConsent';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { getNotification } from '@/features/notifications/banners/queue';
import { followAppState } from './appState';
import { countPush } from './badges';

const badges = () => {
  const { chatBadge, notifBadge } = useAuthStore.getState();
  return [chatBadge, notifBadge];
};

// The ad network's start is no matter of these tests, and takes real time.
beforeEach(() => jest.spyOn(adConsent, 'handleTrackingPermission').mockResolvedValue());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['{"type":"MESSAGE"}', [2, 0]],
  ['{"type":"MATCH"}', [0, 2]],
  ['{}', [0, 2]],
  ['not JSON', [0, 0]],
  [undefined, [0, 0]],
])('two pushes with the data %s give the badges %j', (data, expected) => {
  countPush(data);
  countPush(data);
  expect(badges()).toEqual(expected);
});

describe('between foreground and background', () => {
  function follow() {
    const listen = jest.spyOn(AppState, 'addEventListener');
    const track = jest.spyOn(productAnalytics, 'track');
    const stop = followAppState(createClient());
    return async (...states: AppStateStatus[]) => {
      for (const state of states) listen.mock.lastCall?.[1](state);
      await answersDrawn();
      stop();
      return track.mock.calls.map(([event]) => event);
    };
  }

  test.each<[AppStateStatus[], string[]]>([
    [['inactive'], []],
    [['active'], []],
    [['inactive', 'active'], ['app_state_foreground']],
    [
      ['background', 'active', 'active'],
      ['app_state_background', 'app_state_foreground'],
    ],
  ])('%j sends %j, and signed out asks the server nothing', async (states, events) => {
    expect(await follow()(...states)).toEqual(events);
    expect(standIn.control.requests).toEqual([]);
  });

  test('a member who comes back gets reminders and badges, also when the tracking prompt fails', async () => {
    allowBanners();
    await signIn();
    useAuthStore.setState({ chatBadge: 99, notifBadge: 99 });
    jest.spyOn(adConsent, 'handleTrackingPermission').mockRejectedValue(new Error('no prompt'));
    await follow()('background', 'active');
    await waitFor(() => expect(badges()).not.toContain(99));
    expect(sent('fetchBadges')).toHaveLength(1);
    expect(getNotification('gifts-badge')).not.toBeNull();
  });
});
