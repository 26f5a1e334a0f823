import { watchSession } from '@/core/client/sessionLink';
import { onReset } from '@/core/stores/reset';
import type { MediaData } from '@/features/media/mediaData';
import type { Target, UploadDetails, UploadKind } from './uploadKinds';

export type UnsentFile<Kind extends UploadKind = UploadKind> = {
  kind: Kind;
  media: MediaData;
  details: UploadDetails[Kind];
  /** Since the first try: with the same one, the server gives the same message and target. */
  clientId?: string;
  /** A post there got no answer, and may have brought the file. Another one puts the same file in its place. */
  unanswered?: Target;
  /** Why the last try failed. */
  failure?: unknown;
  sessionLasts: () => boolean;
};

/** Those that have failed, the newest first. They outlast their dialogs and screens, but not the sign-in. */
let files: UnsentFile[] = [];
onReset(() => void (files = []));

const chatOf = (details: UploadDetails[UploadKind]) =>
  details && 'chatId' in details ? details.chatId : undefined;

/** For a dialog that may have been closed before its file failed: the last one of that kind, and for the same chat. */
export const failedFile = <Kind extends UploadKind>(kind: Kind, details?: UploadDetails[Kind]) =>
  files.find(
    (file): file is UnsentFile<Kind> =>
      file.kind === kind && chatOf(file.details) === chatOf(details) && file.sessionLasts(),
  );

/** Another try at the same file goes on from the last one, and any other file replaces that. */
export function takeUp<Kind extends UploadKind>(kind: Kind, media: MediaData, details: UploadDetails[Kind]) {
  const last = failedFile(kind, details);
  files = files.filter((file) => file !== last);
  if (last && JSON.stringify([last.media, last.details]) === JSON.stringify([media, details])) return last;
  return { kind, media, details, sessionLasts: watchSession() };
}

export const keep = (file: UnsentFile) => void files.unshift(file);

/** For a deleted item: if its file has arrived without an answer, another try would take it for still there. */
export const forgetFileOf = (id: string) =>
  void (files = files.filter(({ unanswered }) => unanswered?.id !== id));
