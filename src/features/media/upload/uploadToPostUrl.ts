import type { UploadPostInfo } from '@/api/types';
import { NoAnswer } from '@/core/client/failures';
import { UNDEFINED_ERROR } from '@/core/toasts';
import { type FormFile, postForm } from '@/device/data/postForm';
import { appLogger } from '@/device/log';

const STORED = 204;

export class MissingFields extends Error {}

export class PostRefused extends Error {
  status: number;

  constructor(status: number, text: string) {
    super(text.trim() || UNDEFINED_ERROR);
    this.status = status;
  }
}

/** Posts a file to its target, once. It fails with a text for the member, unless the storage answers 204. */
export async function uploadToPostUrl(file: FormFile, target: UploadPostInfo | undefined) {
  if (!target?.fields) throw new MissingFields('Missing upload fields in UploadPostInfo');
  // The fields' values are the target's credentials.
  appLogger.debug(
    'Posting a file with the fields',
    target.fields.map(({ key }) => key),
  );

  const { status, text } = await postForm(target.postUrl, target.fields, file).catch((error) => {
    appLogger.error('xhr error', error);
    throw new NoAnswer(error);
  });
  if (status !== STORED) throw new PostRefused(status, text);
}
