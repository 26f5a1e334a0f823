import type { CallDevice } from '@/device/live/call.types';
import { appLogger } from '@/device/log';

/** A stream for each device that is on. */
export type Streams = Partial<Record<CallDevice, MediaStream>>;

const wishes: Record<CallDevice, MediaStreamConstraints> = {
  camera: { video: { facingMode: 'user' } },
  microphone: { audio: true },
};

const stop = (stream?: MediaStream) => stream?.getTracks().forEach((track) => track.stop());

/** The member's camera and microphone. Off means given back, so the camera's light goes out. */
export function createOwnDevices(onChange: (streams: Streams) => void) {
  let streams: Streams = {};
  const asking = new Set<CallDevice>();
  let freed = false;

  function hold(device: CallDevice, stream?: MediaStream) {
    stop(streams[device]);
    streams = { ...streams, [device]: stream };
    onChange(streams);
  }

  async function switchOn(device: CallDevice) {
    if (freed || asking.has(device)) return;
    asking.add(device);
    try {
      const stream = await navigator.mediaDevices.getUserMedia(wishes[device]);
      if (freed) return stop(stream);
      // Unplugged, or the permission was taken back.
      for (const track of stream.getTracks()) track.onended = () => hold(device);
      hold(device, stream);
    } catch (error) {
      appLogger.error(`No ${device}`, error);
    } finally {
      asking.delete(device);
    }
  }

  return {
    toggle: (device: CallDevice) => (streams[device] ? hold(device) : void switchOn(device)),
    free() {
      freed = true;
      hold('camera');
      hold('microphone');
    },
  };
}
