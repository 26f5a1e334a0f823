import { getFileInfo } from '@/device/data/files';
import { runMediaTool } from '@/device/media/mediaTool';
import { getMediaDataForUri, iosConvertMovToMp4 } from './mediaData';

jest.mock('@/device/media/mediaTool');
jest.mock('@/device/data/files', () => ({
  getFileInfo: jest.fn(),
  cacheUri: (name: string) => `cache/${name}`,
}));

test('a file is described by its address, if it exists', async () => {
  jest.mocked(getFileInfo).mockResolvedValue({ exists: true, size: 7 });
  const uri = 'file:///a.b/clip.mp4';
  expect(await getMediaDataForUri(uri)).toEqual({
    uri,
    fileSize: 7,
    fileName: 'clip.mp4',
    fileExtension: 'mp4',
    mediaType: 'video',
  });
  expect(await getMediaDataForUri('file:///clip.MP4')).toMatchObject({ mediaType: 'image' });

  jest.mocked(getFileInfo).mockResolvedValue({ exists: false });
  await expect(getMediaDataForUri(uri)).rejects.toThrow('File does not exist');
});

test('a conversion keeps its input one argument, and succeeds only when the tool does', async () => {
  const tool = jest
    .mocked(runMediaTool)
    .mockResolvedValueOnce(0)
    .mockResolvedValueOnce(1)
    .mockRejectedValueOnce(new Error());
  const { uri } = await iosConvertMovToMp4('my film -y.mov');
  expect(uri).toMatch(/^cache\/.{36}-convert-output\.mp4$/);
  expect(tool).toHaveBeenCalledWith(['-i', 'my film -y.mov', '-c', 'copy', uri]);

  const failure = 'Failed to convert the video from mov to mp4';
  await expect(iosConvertMovToMp4('broken.mov')).rejects.toThrow(failure);
  await expect(iosConvertMovToMp4('no-tool.mov')).rejects.toThrow(failure);
});
