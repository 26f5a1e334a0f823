import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { refetchLive } from '@/core/client/refetch';
import { watchSession } from '@/core/client/sessionLink';
import { showError } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import { getFileType } from '@/model/getFileType';
import { getRandomUuid } from '@/model/getRandomUuid';
import { checkMedia } from './checkMedia';
import { type UploadDetails, type UploadKind, uploadKinds } from './uploadKinds';
import { MissingFields, PostRefused, uploadToPostUrl } from './uploadToPostUrl';

/** The storage's answer to a post that comes too late for its target. */
const EXPIRED = 403;

/** No further try can use this target: the next one needs a message of its own. */
const endsTarget = (error: unknown) =>
  error instanceof MissingFields || (error instanceof PostRefused && error.status === EXPIRED);

/** An owner's last check, once the target has been handed out. What it throws ends the upload. */
type BeforePost = (media: MediaData) => Promise<void>;

/**
 * Checks a file, asks for its target and posts it. Its owner shows the last failure of each sort, and a way to send
 * the `unsent` file again; one with no place for that gives `tell`, which then gets every failure (a failed check as
 * its text).
 */
export function useMediaUpload<Kind extends UploadKind>(kind: Kind, tell?: (failure: unknown) => void) {
  const client = useApolloClient();
  const isMounted = useIsMounted();
  const [attempt, loading] = useOneAtATime();
  const [validateError, setValidateError] = useState<string | null>(null);
  const [uploadError, setUploadError] = useState<unknown>(null);
  const [unsent, setUnsent] = useState<MediaData>();
  const lastTry = useRef<{ uri: string; clientId: string }>(undefined);

  /** An upload outlasts a closed dialog, and then a toast tells of its failure. */
  const keep = (error: unknown) => (isMounted() ? setUploadError(error) : showError(error));
  const fail = (error: unknown) => void (tell ?? keep)(error);

  async function send(media: MediaData, details: UploadDetails[Kind], beforePost?: BeforePost) {
    const { uri, fileName, fileSize, fileExtension } = media;
    const { askForTarget, refetch = [], contentType: fixedType } = uploadKinds[kind];
    const contentType = fixedType ?? getFileType(fileExtension.toLowerCase());
    if (lastTry.current?.uri !== uri) lastTry.current = { uri, clientId: getRandomUuid() };
    const target = await askForTarget(
      client,
      { contentType, contentLength: String(fileSize), fileName },
      details,
      lastTry.current.clientId,
    );
    void refetchLive(client, refetch);
    if (target.stored) return target.id;
    await beforePost?.(media);
    await uploadToPostUrl({ uri, name: fileName, type: contentType }, target.postInfo);
    return target.id;
  }

  /** Gives the stored item's id, or nothing when the member has been told why not, or has signed out meanwhile. */
  async function upload(media: MediaData, details: UploadDetails[Kind], beforePost?: BeforePost) {
    const refusal = checkMedia(media, uploadKinds[kind]);
    if (refusal) return void (tell ?? setValidateError)(refusal);
    const sessionLasts = watchSession();
    return attempt(async () => {
      setUnsent(undefined);
      try {
        const id = await send(media, details, beforePost);
        setUploadError(null);
        return sessionLasts() ? id : undefined;
      } catch (error) {
        if (!sessionLasts()) return undefined;
        if (endsTarget(error)) lastTry.current = undefined;
        fail(error);
        setUnsent(media);
        // It may have been stored all the same.
        void refetchLive(client, [uploadKinds[kind].list]);
        return undefined;
      }
    });
  }

  return { upload, loading, validateError, uploadError, unsent, fail };
}
