const createPlayer = () => ({
  addListener: jest.fn(() => ({ remove() {} })),
  seekTo: async () => {},
  play: jest.fn(),
  pause() {},
  remove() {},
  release: jest.fn(),
});

const uri = 'file:///cache/recording.m4a';

const createRecorder = () => ({
  uri,
  prepareToRecordAsync: async () => {},
  record() {},
  stop: jest.fn(async () => ({ durationMillis: 2500, url: uri })),
  release: jest.fn(),
});

export const createAudioPlayer = jest.fn(createPlayer);
export const AudioModule = { AudioRecorder: jest.fn(createRecorder) };
export const RecordingPresets = { HIGH_QUALITY: {} };
export const requestRecordingPermissionsAsync = jest.fn(async () => ({ granted: true }));
export const setAudioModeAsync = jest.fn(async () => {});
