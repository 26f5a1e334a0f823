import { waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus, PermissionsAndroid } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { joinCall } from './joinCall';
import { joinServiceCall } from './serviceCall';

function deviceDouble() {
  const status$ = new BehaviorSubject<string | undefined>(undefined);
  return {
    state: { status$ },
    enable: jest.fn(async () => status$.next('enabled')),
    disable: async () => status$.next('disabled'),
  };
}

function serviceDouble() {
  const call = {
    camera: deviceDouble(),
    microphone: deviceDouble(),
    join: jest.fn(async () => {}),
    getOrCreate: async () => {},
    goLive: jest.fn(async () => {}),
    leave: async () => {},
  };
  const client = {
    call: jest.fn(() => call),
    connectUser: async () => {},
    disconnectUser: jest.fn(async () => {}),
  };
  return { call, client };
}

let mockService = serviceDouble();
jest.mock('@/device/log');
jest.mock('@stream-io/video-react-native-sdk', () => ({
  StreamVideoClient: jest.fn(() => mockService.client),
  StreamVideoRN: { getConfig: () => ({}) },
  callManager: { start() {} },
}));
const ask = jest.spyOn(PermissionsAndroid, 'requestMultiple');
beforeEach(() => {
  mockService = serviceDouble();
  ask.mockReset().mockRejectedValue(new Error('No window'));
});

const member = { id: 'me', name: 'maya' };
const access = { id: 'call', token: 'token' };
const joinAs = (role: 'host' | 'viewer') => joinServiceCall({ ...access, role }, member, '');
const joinPartner = () => joinServiceCall({ ...access, role: 'partner', partnerId: 'you' }, member, '');

test('a build without the key fails to connect', () => {
  expect(joinCall({ ...access, role: 'host' }, member, '').state.getState().status).toBe('failed');
});

test('a call has both members, and a refused camera is off', async () => {
  const { call, client } = mockService;
  call.camera.enable.mockRejectedValue(new Error('Refused'));
  const { state } = joinPartner();

  await waitFor(() =>
    expect(state.getState()).toEqual({ status: 'joined', camera: false, microphone: true }),
  );
  expect(client.call).toHaveBeenCalledWith('default', 'call');
  expect(call.join).toHaveBeenCalledWith({
    create: true,
    data: expect.objectContaining({ members: [{ user_id: 'me' }, { user_id: 'you' }] }),
  });
});

test.each([
  ['host', 'failed'],
  ['viewer', 'joined'],
] as const)('a %s whose join is refused counts as %s, with the camera off', async (role, status) => {
  mockService.call.join.mockRejectedValue(new Error('Refused'));
  const { state } = joinAs(role);
  await waitFor(() => expect(state.getState().status).toBe(status));
  expect(mockService.call.camera.enable).not.toHaveBeenCalled();
});

test('a camera that the join takes after the member has left is freed', async () => {
  const { call, client } = mockService;
  let finishJoin = () => {};
  call.join.mockReturnValue(new Promise<void>((resolve) => (finishJoin = resolve)).then(call.camera.enable));
  const { leave } = joinAs('host');
  await waitFor(() => expect(call.join).toHaveBeenCalled());
  await leave();

  finishJoin();
  await waitFor(() => expect(client.disconnectUser).toHaveBeenCalledTimes(2));
  expect(call.camera.state.status$.value).toBe('disabled');
});

test('a host is asked for permissions first, and opens the stream last, whatever comes of both', async () => {
  const { call } = mockService;
  call.goLive.mockRejectedValue(new Error('Live already'));
  const { state } = joinAs('host');
  await waitFor(() => expect(state.getState().status).toBe('joined'));

  const steps = [ask, call.join, call.camera.enable, call.goLive];
  const order = steps.map(({ mock }) => mock.invocationCallOrder[0] ?? 0);
  expect(order).toEqual([...order].sort((one, other) => one - other));
  expect(ask.mock.lastCall?.[0]).toContain('android.permission.RECORD_AUDIO');
});

describe('behind other apps', () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  function turn(to: AppStateStatus) {
    AppState.currentState = to;
    for (const listener of listeners) listener(to);
  }
  afterEach(() => turn('active'));

  test.each([
    ['a host is neither seen nor heard', () => joinAs('host'), { camera: false, microphone: false }],
    ['a partner is only heard', joinPartner, { camera: false, microphone: true }],
  ])('%s, until the return', async (_what, join, away) => {
    const { state } = join();
    await waitFor(() => expect(state.getState()).toMatchObject({ status: 'joined', microphone: true }));
    turn('background');
    await waitFor(() => expect(state.getState()).toMatchObject(away));
    turn('active');
    await waitFor(() => expect(state.getState()).toMatchObject({ camera: true, microphone: true }));
  });

  test('what the member had switched off stays off, and what comes on late goes off', async () => {
    const { call } = mockService;
    const { state } = joinAs('host');
    await waitFor(() => expect(state.getState().status).toBe('joined'));
    await call.microphone.disable();
    turn('background');
    await waitFor(() => expect(state.getState().camera).toBe(false));
    await call.camera.enable();
    await waitFor(() => expect(state.getState().camera).toBe(false));
    turn('active');
    await waitFor(() => expect(state.getState()).toMatchObject({ camera: true, microphone: false }));
  });

  test('a call that ends there leaves the camera off', async () => {
    const { call } = mockService;
    const { state, leave } = joinAs('host');
    await waitFor(() => expect(state.getState().status).toBe('joined'));
    turn('background');
    await leave();
    call.camera.enable.mockClear();
    turn('active');
    expect(call.camera.enable).not.toHaveBeenCalled();
  });
});
