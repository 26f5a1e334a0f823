import type { ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CHAT, SEND_MESSAGE_TO_CHAT } from '@/api/main/chats';
import { GET_GROUP, UPLOAD_GROUP_IMAGE } from '@/api/main/groups';
import { ME } from '@/api/main/me';
import { PAGED_REELS } from '@/api/main/reels';
import {
  ME_MATCH_VIDEO,
  ME_PHOTO_VERIFICATION,
  ME_PHOTOS,
  ME_PRIVATE_PHOTOS,
  ME_PRIVATE_VIDEOS,
  ME_VIDEOS,
  ME_VOICE_PROMPTS,
  UPLOAD_MATCH_VIDEO,
  UPLOAD_PHOTO,
  UPLOAD_PHOTO_VERIFICATION,
  UPLOAD_PRIVATE_PHOTO,
  UPLOAD_PRIVATE_VIDEO,
  UPLOAD_REEL,
  UPLOAD_VIDEO,
  UPLOAD_VOICE_PROMPT,
} from '@/api/main/uploads';
import type { PhotoUploadArgs, UploadPostInfo, UploadTarget } from '@/api/types';
import type { MediaRules } from './checkMedia';

/** What each kind of upload tells the server beside its file. */
export type UploadDetails = {
  photo: void;
  privatePhoto: void;
  selfie: void;
  groupPhoto: { groupId: string };
  video: void;
  privateVideo: void;
  matchVideo: void;
  reel: { description: string };
  voicePrompt: { promptText: string };
  attachment: { chatId: string };
  voiceMessage: { chatId: string };
};
export type UploadKind = keyof UploadDetails;

/** `id` names the item from now on: its `uploadId`, or the id of the message that carries it. */
export type Target = {
  id: string;
  postInfo: UploadPostInfo | undefined;
  /** An earlier try has brought the file, and only its answer got lost. */
  stored?: boolean;
};
type AskForTarget<Details> = (
  client: ApolloClient,
  file: PhotoUploadArgs,
  details: Details,
  /** Stays the same when the file is sent again: the server then gives the same message and its target. */
  clientId: string,
) => Promise<Target>;

type Row<Details> = MediaRules & {
  /** In place of the type that the extension stands for. */
  contentType?: string;
  askForTarget: AskForTarget<Details>;
  /** Asked again as soon as the target has been handed out. */
  refetch?: DocumentNode[];
  /** Where the stored item would stand. */
  list: DocumentNode;
};

const byMutation =
  <Details extends object | void>(
    mutation: TypedDocumentNode<
      Record<string, UploadTarget>,
      { args: PhotoUploadArgs & Record<keyof NoInfer<Details>, string> }
    >,
  ): AskForTarget<Details> =>
  async (client, file, details) => {
    const variables = { args: Object.assign({}, file, details) };
    const { data } = await client.mutate<Record<string, UploadTarget>, OperationVariables>({
      mutation,
      variables,
    });
    const [target] = Object.values(data ?? {});
    return { id: target?.uploadId ?? '', postInfo: target?.uploadPostInfo };
  };

const byMessage =
  (text: string): AskForTarget<{ chatId: string }> =>
  async (client, file, { chatId }, clientId) => {
    const attachment = {
      ...file,
      contentLength: Number(file.contentLength),
      expireType: 'OneMonth' as const,
    };
    const { data } = await client.mutate({
      mutation: SEND_MESSAGE_TO_CHAT,
      variables: { args: { chatId, text, clientId, attachments: [attachment] } },
    });
    const sent = data?.sendMessageToChat;
    return {
      id: sent?.newMessageId ?? '',
      postInfo: sent?.attachments[0],
      stored: sent?.message.attachments[0]?.uploadComplete,
    };
  };

const forGroup: AskForTarget<{ groupId: string }> = async (client, args, { groupId }) => {
  const { data } = await client.mutate({ mutation: UPLOAD_GROUP_IMAGE, variables: { groupId, args } });
  return { id: data?.uploadGroupImage.uploadId ?? '', postInfo: data?.uploadGroupImage.uploadPostInfo };
};

const image: MediaRules = { noun: 'image', extensions: ['jpg', 'jpeg', 'png'] };
const video: MediaRules = { noun: 'video', extensions: ['mp4'] };
const either: MediaRules = { noun: 'media', extensions: [...image.extensions, ...video.extensions] };
const sound = { ...either, extensions: ['mp4'], contentType: 'audio/mp4' };

export const uploadKinds: { [Kind in UploadKind]: Row<UploadDetails[Kind]> } = {
  photo: { ...image, askForTarget: byMutation(UPLOAD_PHOTO), refetch: [ME], list: ME_PHOTOS },
  privatePhoto: { ...image, askForTarget: byMutation(UPLOAD_PRIVATE_PHOTO), list: ME_PRIVATE_PHOTOS },
  selfie: {
    ...image,
    askForTarget: byMutation(UPLOAD_PHOTO_VERIFICATION),
    refetch: [ME_PHOTO_VERIFICATION],
    list: ME_PHOTO_VERIFICATION,
  },
  groupPhoto: { ...image, sizeUnit: 'MB.', askForTarget: forGroup, list: GET_GROUP },
  video: { ...video, askForTarget: byMutation(UPLOAD_VIDEO), refetch: [ME_VIDEOS], list: ME_VIDEOS },
  privateVideo: {
    ...video,
    askForTarget: byMutation(UPLOAD_PRIVATE_VIDEO),
    refetch: [ME_PRIVATE_VIDEOS],
    list: ME_PRIVATE_VIDEOS,
  },
  matchVideo: { ...video, askForTarget: byMutation(UPLOAD_MATCH_VIDEO), list: ME_MATCH_VIDEO },
  reel: { ...video, askForTarget: byMutation(UPLOAD_REEL), list: PAGED_REELS },
  voicePrompt: { ...sound, askForTarget: byMutation(UPLOAD_VOICE_PROMPT), list: ME_VOICE_PROMPTS },
  attachment: { ...either, askForTarget: byMessage('attachment'), refetch: [CHAT], list: CHAT },
  voiceMessage: { ...sound, askForTarget: byMessage('audio'), refetch: [CHAT], list: CHAT },
};
