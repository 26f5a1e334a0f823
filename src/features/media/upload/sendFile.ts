import type { ApolloClient } from '@apollo/client';
import { NoAnswer } from '@/core/client/failures';
import { refetchLive } from '@/core/client/refetch';
import type { MediaData } from '@/features/media/mediaData';
import { getFileType } from '@/model/getFileType';
import { getRandomUuid } from '@/model/getRandomUuid';
import { keep, takeUp, type UnsentFile } from './unsentFiles';
import { type UploadDetails, type UploadKind, uploadKinds } from './uploadKinds';
import { MissingFields, PostRefused, uploadToPostUrl } from './uploadToPostUrl';

/** The storage's answer to a post that comes too late for its target. */
const EXPIRED = 403;

/** An owner's last check, once the target has been handed out. What it throws ends the upload. */
export type BeforePost = (media: MediaData) => Promise<void>;

async function bring<Kind extends UploadKind>(
  client: ApolloClient,
  file: UnsentFile<Kind>,
  beforePost?: BeforePost,
): Promise<string> {
  const { kind, media, details, unanswered } = file;
  const { uri, fileName, fileSize, fileExtension } = media;
  const { askForTarget, refetch = [], contentType: fixedType } = uploadKinds[kind];
  const contentType = fixedType ?? getFileType(fileExtension.toLowerCase());
  const description = { contentType, contentLength: String(fileSize), fileName };

  const isAnotherTry = Boolean(file.clientId);
  file.clientId ??= getRandomUuid();
  const target = unanswered ?? (await askForTarget(client, description, details, file.clientId));
  void refetchLive(client, refetch);
  if (target.stored) return target.id;

  await beforePost?.(media);
  try {
    await uploadToPostUrl({ uri, name: fileName, type: contentType }, target.postInfo);
    return target.id;
  } catch (error) {
    const status = error instanceof PostRefused ? error.status : 0;
    const isExpired = status === EXPIRED;
    // A storage out of order says nothing about the post before.
    if (status < 500) file.unanswered = error instanceof NoAnswer ? target : undefined;
    // Where the file may have come, the server is asked first: it knows whether a message has it.
    if ((isExpired && !unanswered) || error instanceof MissingFields) file.clientId = undefined;
    if (isExpired && isAnotherTry && file.sessionLasts()) return bring(client, file, beforePost);
    throw error;
  }
}

/**
 * Asks for a file's target, posts it there, and gives the stored item's id. Another try at the same file goes on from
 * the last one, so that it arrives only once.
 */
export async function sendFile<Kind extends UploadKind>(
  client: ApolloClient,
  kind: Kind,
  media: MediaData,
  details: UploadDetails[Kind],
  beforePost?: BeforePost,
) {
  const file = takeUp(kind, media, details);
  try {
    return await bring(client, file, beforePost);
  } catch (failure) {
    keep({ ...file, failure });
    throw failure;
  }
}
