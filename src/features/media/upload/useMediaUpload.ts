import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { refetchLive } from '@/core/client/refetch';
import { watchSession } from '@/core/client/sessionLink';
import { showError } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import { checkMedia } from './checkMedia';
import { type BeforePost, sendFile } from './sendFile';
import type { UnsentFile } from './unsentFiles';
import { type UploadDetails, type UploadKind, uploadKinds } from './uploadKinds';

/**
 * Checks a file, asks for its target and posts it. Its owner shows the last failure of each sort, and a way to send
 * the `unsent` file again; one with no place for that gives `tell`, which then gets every failure (a failed check as
 * its text). It may begin with an `earlier` file that has failed.
 */
export function useMediaUpload<Kind extends UploadKind>(
  kind: Kind,
  tell?: (failure: unknown) => void,
  earlier?: UnsentFile<Kind>,
) {
  const client = useApolloClient();
  const isMounted = useIsMounted();
  const [attempt, loading] = useOneAtATime();
  const [validateError, setValidateError] = useState<string | null>(null);
  const [uploadError, setUploadError] = useState<unknown>(earlier?.failure);
  const [unsent, setUnsent] = useState(earlier?.media);

  /** An upload outlasts a closed dialog, and then a toast tells of its failure. */
  const keep = (error: unknown) => (isMounted() ? setUploadError(error) : showError(error));
  const fail = (error: unknown) => void (tell ?? keep)(error);

  /** Gives the stored item's id, or nothing when the member has been told why not, or has signed out meanwhile. */
  async function upload(media: MediaData, details: UploadDetails[Kind], beforePost?: BeforePost) {
    const refusal = checkMedia(media, uploadKinds[kind]);
    if (refusal) return void (tell ?? setValidateError)(refusal);
    const sessionLasts = watchSession();
    return attempt(async () => {
      setUnsent(undefined);
      try {
        const id = await sendFile(client, kind, media, details, beforePost);
        setUploadError(null);
        return sessionLasts() ? id : undefined;
      } catch (error) {
        if (!sessionLasts()) return undefined;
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
