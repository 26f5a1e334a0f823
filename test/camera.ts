type Track = { kind: 'video' | 'audio'; stopped: boolean; stop: () => void };

/** Gives jsdom a camera and a microphone for this test. Without it, both count as refused. */
export function plugInCamera() {
  const tracks: Track[] = [];
  const getUserMedia = jest.fn(async ({ video }: MediaStreamConstraints) => {
    const track: Track = {
      kind: video ? 'video' : 'audio',
      stopped: false,
      stop: () => (track.stopped = true),
    };
    tracks.push(track);
    return { getTracks: () => [track] };
  });
  Object.defineProperty(navigator, 'mediaDevices', { value: { getUserMedia }, configurable: true });
  return { getUserMedia, inUse: () => tracks.filter(({ stopped }) => !stopped).map(({ kind }) => kind) };
}

afterEach(() => Reflect.deleteProperty(navigator, 'mediaDevices'));
