const createPlayer = () => ({
  addListener: jest.fn(() => ({ remove() {} })),
  seekTo: async () => {},
  play: jest.fn(),
  pause() {},
  remove() {},
  release: jest.fn(),
});

const createRecorder = () => ({
  uri: 'file:///cache/recording.m4a',
  prepareToRecordAsync: async () => {},
  record() {},
  getStatus: () => ({ durationMillis: 2500 }),
  stop: jest.fn(async () => {}),
  release: jest.fn(),
});

export const createAudioPlayer = jest.fn(createPlayer);
export const AudioModule = { AudioRecorder: jest.fn(createRecorder) };
export const RecordingPresets = { HIGH_QUALITY: {} };
export const requestRecordingPermissionsAsync = jest.fn(async () => ({ granted: true }));
export const setAudioModeAsync = jest.fn(async () => {});
