import { waitFor } from '@testing-library/react-native';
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
jest.mock('@stream-io/video-react-native-sdk', () => ({
  StreamVideoClient: jest.fn(() => mockService.client),
}));
beforeEach(() => void (mockService = serviceDouble()));

const member = { id: 'me', name: 'maya' };
const access = { id: 'call', token: 'token' };
const joinAs = (role: 'host' | 'viewer') => joinServiceCall({ ...access, role }, member, '');

test('a build without the key fails to connect', () => {
  expect(joinCall({ ...access, role: 'host' }, member, '').state.getState().status).toBe('failed');
});

test('a call has both members, and a refused camera is off', async () => {
  const { call, client } = mockService;
  call.camera.enable.mockRejectedValue(new Error('Refused'));
  const { state } = joinServiceCall({ ...access, role: 'partner', partnerId: 'you' }, member, '');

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
  await joinAs('host').leave();

  finishJoin();
  await waitFor(() => expect(client.disconnectUser).toHaveBeenCalledTimes(2));
  expect(call.camera.state.status$.value).toBe('disabled');
});
