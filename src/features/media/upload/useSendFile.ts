import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { NoAnswer } from '@/core/client/failures';
import { refetchLive } from '@/core/client/refetch';
import type { MediaData } from '@/features/media/mediaData';
import { MINUTE } from '@/model/dates';
import { getFileType } from '@/model/getFileType';
import { getRandomUuid } from '@/model/getRandomUuid';
import { type Target, type UploadDetails, type UploadKind, uploadKinds } from './uploadKinds';
import { MissingFields, PostRefused, uploadToPostUrl } from './uploadToPostUrl';

/** No target expires sooner. */
const TARGET_LASTS = 5 * MINUTE;

/** The storage has had a file for this target already, or the target has expired. */
const isSpent = (error: unknown) => error instanceof PostRefused && error.status === 403;

type Try = {
  file: string;
  clientId: string;
  /** A post there got no answer, and may have brought the file. */
  unanswered?: { target: Target; until: number };
};

/** An owner's last check, once the target has been handed out. What it throws ends the upload. */
export type BeforePost = (media: MediaData) => Promise<void>;

/**
 * Gives a function that asks for a file's target, posts it there, and gives the stored item's id. Another try at the
 * same file goes on from the last one, so that it arrives only once.
 */
export function useSendFile<Kind extends UploadKind>(kind: Kind) {
  const client = useApolloClient();
  const lastTry = useRef<Try>(undefined);

  return async (media: MediaData, details: UploadDetails[Kind], beforePost?: BeforePost) => {
    const { uri, fileName, fileSize, fileExtension } = media;
    const { askForTarget, refetch = [], contentType: fixedType } = uploadKinds[kind];
    const contentType = fixedType ?? getFileType(fileExtension.toLowerCase());
    const description = { contentType, contentLength: String(fileSize), fileName };

    const file = JSON.stringify([media, details]);
    if (lastTry.current?.file !== file) lastTry.current = { file, clientId: getRandomUuid() };
    const current = lastTry.current;
    const now = Date.now();
    const unanswered = current.unanswered && now < current.unanswered.until ? current.unanswered : undefined;
    const target = unanswered?.target ?? (await askForTarget(client, description, details, current.clientId));
    void refetchLive(client, refetch);

    if (!target.stored) {
      await beforePost?.(media);
      await uploadToPostUrl({ uri, name: fileName, type: contentType }, target.postInfo).catch((error) => {
        // The file came with the last try.
        if (unanswered && isSpent(error)) return;
        if (isSpent(error) || error instanceof MissingFields) lastTry.current = undefined;
        if (error instanceof NoAnswer)
          current.unanswered = unanswered ?? { target, until: now + TARGET_LASTS };
        throw error;
      });
    }
    lastTry.current = undefined;
    return target.id;
  };
}
