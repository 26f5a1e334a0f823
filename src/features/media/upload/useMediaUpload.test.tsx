import { renderView, sent, signIn, standIn } from '@test/bed';
import { waitFor } from '@testing-library/react';
import { useEffect, useEffectEvent } from 'react';
import { toMediaData } from '@/features/media/mediaData';
import type { UploadDetails, UploadKind } from './uploadKinds';
import { useMediaUpload } from './useMediaUpload';

const fileName = 'file.mp4';

function Uploader<Kind extends UploadKind>({ kind, details }: { kind: Kind; details: UploadDetails[Kind] }) {
  const { upload } = useMediaUpload(kind);
  const start = useEffectEvent(() =>
    upload(toMediaData({ uri: '', fileName, fileSize: 42, mediaType: 'video' }), details),
  );
  useEffect(() => void start(), []);
  return null;
}

const message = (text: string, contentType: string) => ({
  chatId: 'c1',
  text,
  clientId: expect.stringMatching(/^[\da-f-]{36}$/),
  attachments: [{ contentType, contentLength: 42, fileName, expireType: 'OneMonth' }],
});

test.each([
  [
    'reel',
    { description: 'Hi' },
    'uploadReel',
    { contentType: 'video/mp4', contentLength: '42', fileName, description: 'Hi' },
  ],
  [
    'voicePrompt',
    { promptText: 'Hi' },
    'uploadVoicePrompt',
    { contentType: 'audio/mp4', contentLength: '42', fileName, promptText: 'Hi' },
  ],
  ['attachment', { chatId: 'c1' }, 'sendMessageToChat', message('attachment', 'video/mp4')],
  ['voiceMessage', { chatId: 'c1' }, 'sendMessageToChat', message('audio', 'audio/mp4')],
] as const)('a %s asks for its target in its own way', async (kind, details, operation, args) => {
  await signIn();
  standIn.control.fail(operation, 'That will do.');
  renderView(<Uploader kind={kind} details={details} />);
  await waitFor(() => expect(sent(operation)[0]?.variables).toEqual({ args }));
});
