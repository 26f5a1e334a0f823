import {
  CallContent,
  callManager,
  type Call as SdkCall,
  StreamCall,
  StreamVideo,
  StreamVideoClient,
  StreamVideoRN,
  useCallStateHooks,
  VideoRenderer,
  ViewerLivestream,
} from '@stream-io/video-react-native-sdk';
import type { ReactNode } from 'react';
import { PermissionsAndroid, Platform, StyleSheet, View } from 'react-native';
import { createStore } from 'zustand';
import { appLogger } from '@/device/log';
import { phoneSettings } from '@/device/phoneSettings';
import { type CallDevice, type CallMember, type CallTerms, type JoinCall, JOINING } from './call.types';
import { restWhileAway } from './restWhileAway';

const DEVICES: CallDevice[] = ['camera', 'microphone'];
const CUSTOM = { title: 'Test call', description: 'A test call of the video calls in Talvoren' };

// The icon of the notification that keeps a call alive behind other apps. `setPushConfig` also wants a ringing library.
StreamVideoRN.getConfig().push = {
  android: { smallIcon: 'notification_icon' },
  createStreamVideoClient: async () => undefined,
};

const passOver = (tag: string) => (error: unknown) => appLogger.error(tag, error);

const { CAMERA, RECORD_AUDIO, BLUETOOTH_CONNECT } = PermissionsAndroid.PERMISSIONS;
// From Android 12 on.
const HEADSET = Number(Platform.Version) >= 31 ? [BLUETOOTH_CONNECT] : [];

/** Before the join: a device that is allowed later doesn't work behind other apps. */
const askPermissions = () =>
  PermissionsAndroid.requestMultiple([CAMERA, RECORD_AUDIO, ...HEADSET]).catch(
    passOver('Could not ask for permissions'),
  );

/** What joining takes, in order. Between two steps the member may have left. */
function joinSteps(client: StreamVideoClient, call: SdkCall, terms: CallTerms, member: CallMember) {
  const switchOn = DEVICES.map((device) => () => call[device].enable().catch(passOver(`No ${device}`)));
  function join(options: Parameters<SdkCall['join']>[0]) {
    // As a caller, a viewer would need a permission to hear the stream in a Bluetooth headset.
    callManager.start({ audioRole: terms.role === 'viewer' ? 'listener' : 'communicator' });
    return call.join(options);
  }

  if (terms.role === 'partner') {
    const members = [{ user_id: member.id }, { user_id: terms.partnerId }];
    const data = { members, custom: CUSTOM };
    return [askPermissions, () => join({ create: true, data }), ...switchOn];
  }

  const data = { members: [{ user_id: member.id, role: terms.role }] };
  if (terms.role === 'host') {
    // Until then the service may keep viewers out.
    const open = () => call.goLive().catch(passOver('Could not open a stream to its viewers'));
    return [askPermissions, () => join({ create: true, data }), () => call.getOrCreate(), ...switchOn, open];
  }
  return [
    () => client.connectUser(member, terms.token),
    // Else the call's own settings could ask a viewer for them.
    ...DEVICES.map((device) => () => call[device].disable()),
    () => join({ create: false, data }).catch(passOver('Could not join a stream')),
  ];
}

function OwnPicture() {
  const { useLocalParticipant } = useCallStateHooks();
  const participant = useLocalParticipant();
  return participant && <VideoRenderer participant={participant} trackType="videoTrack" />;
}

export const joinServiceCall: JoinCall = (terms, member) => {
  const client = new StreamVideoClient({
    apiKey: phoneSettings.STREAM_API_KEY,
    user: member,
    token: terms.token,
  });
  const call = client.call(terms.role === 'partner' ? 'default' : 'livestream', terms.id);
  const state = createStore(() => JOINING);
  const watches = DEVICES.map((device) =>
    call[device].state.status$.subscribe((status) => state.setState({ [device]: status === 'enabled' })),
  );
  // Two can go on talking while one of them looks something up. A host isn't to be overheard.
  const stopResting = restWhileAway(call, state, terms.role === 'host' ? DEVICES : ['camera']);
  let left = false;

  async function leave() {
    left = true;
    stopResting();
    await Promise.allSettled([...DEVICES.map((device) => call[device].disable(true)), call.leave()]);
    await client.disconnectUser().catch(passOver('Could not disconnect from a call'));
    for (const watch of watches) watch.unsubscribe();
  }

  async function join() {
    for (const step of joinSteps(client, call, terms, member)) {
      await step();
      // The step may have taken again what was freed while it ran.
      if (left) return leave();
    }
    state.setState({ status: 'joined' });
  }

  join().catch((error) => {
    appLogger.error('Could not join a call', error);
    if (!left) state.setState({ status: 'failed' });
    return leave();
  });

  const inCall = (view: ReactNode) => (
    <View style={StyleSheet.absoluteFill}>
      <StreamVideo client={client}>
        <StreamCall call={call}>{view}</StreamCall>
      </StreamVideo>
    </View>
  );

  return {
    state,
    leave,
    toggle(device) {
      if (!left) call[device].toggle().catch(passOver(`Could not switch the ${device}`));
    },
    renderOwn: () => inCall(<OwnPicture />),
    renderOther: (onLeave) =>
      inCall(
        <ViewerLivestream
          ViewerLivestreamTopView={null}
          ViewerLivestreamControls={null}
          onLeaveStreamHandler={onLeave}
        />,
      ),
    renderCall: (onHangUp) => inCall(<CallContent onHangupCallHandler={() => onHangUp()} />),
  };
};
