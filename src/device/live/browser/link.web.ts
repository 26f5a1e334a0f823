import type { Streams } from './ownDevices.web';
import type { Letter } from './signals';

type Ends = {
  direction: RTCRtpTransceiverDirection;
  /** What is to be sent at this moment. */
  own: () => Streams;
  post: (letter: Letter) => Promise<unknown>;
  onConnected: (received: Streams) => void;
  onFailed: (error: unknown) => void;
};

const deviceOf = ({ track }: RTCRtpReceiver) => (track.kind === 'video' ? 'camera' : 'microphone');

function gathered(connection: RTCPeerConnection) {
  return new Promise<void>((resolve) => {
    const check = () => connection.iceGatheringState === 'complete' && resolve();
    connection.addEventListener('icegatheringstatechange', check);
    check();
  });
}

/** The connection to one other browser. It is negotiated once: switching a device only swaps a track. */
export function createLink({ direction, own, post, onConnected, onFailed }: Ends) {
  const connection = new RTCPeerConnection();
  const received: Streams = {};
  const sends = direction !== 'recvonly';

  connection.ontrack = ({ receiver, track }) => (received[deviceOf(receiver)] = new MediaStream([track]));
  connection.onconnectionstatechange = () => {
    if (connection.connectionState === 'connected') onConnected(received);
    if (connection.connectionState === 'failed') onFailed(new Error('The other browser is out of reach.'));
  };

  async function sendOwn() {
    if (!sends) return;
    const streams = own();
    await Promise.all([
      ...connection
        .getTransceivers()
        .map(({ sender, receiver }) =>
          sender.replaceTrack(streams[deviceOf(receiver)]?.getTracks()[0] ?? null),
        ),
      // Nothing in a track tells that its device is off.
      post({ switches: { camera: !!streams.camera, microphone: !!streams.microphone } }),
    ]);
  }

  async function describe(type: 'offer' | 'answer') {
    // Tracks of one stream keep picture and sound in step.
    const together = new MediaStream();
    for (const transceiver of connection.getTransceivers()) {
      transceiver.direction = direction;
      transceiver.sender.setStreams?.(together);
    }
    await Promise.all([sendOwn(), connection.setLocalDescription()]);
    await gathered(connection);
    await post({ description: { type, sdp: connection.localDescription?.sdp ?? '' } });
  }

  async function accept(description: RTCSessionDescriptionInit) {
    await connection.setRemoteDescription(description);
    if (description.type === 'offer') await describe('answer');
  }

  function fail(error: unknown) {
    if (connection.signalingState !== 'closed') onFailed(error);
  }

  return {
    offer() {
      for (const kind of ['audio', 'video']) connection.addTransceiver(kind);
      describe('offer').catch(fail);
    },
    accept: (description: RTCSessionDescriptionInit) => void accept(description).catch(fail),
    sendOwn: () => void sendOwn().catch(fail),
    close: () => connection.close(),
  };
}

export type Link = ReturnType<typeof createLink>;
