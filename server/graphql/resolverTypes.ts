import type { Service } from '../../src/api/services';
import type * as Schema from '../generated/schema';
import type { Attachment, Chat, Message } from '../world/chats/chats';
import type { Group } from '../world/chats/groups';
import type { Gift, Spotlight } from '../world/credits/credits';
import type { Photo, Video, VoicePrompt } from '../world/media/media';
import type { Comment, Reel } from '../world/media/reels';
import type { Member } from '../world/members';
import type { Notification } from '../world/notifications/notifications';
import type { Meet } from '../world/places/travel';
import type { Context } from './context';

/** The schema's types that are answered with a record of the world, whose fields are then resolved. */
type Records = {
  User: [Schema.User, Member];
  Photo: [Schema.Photo, Photo];
  Video: [Schema.Video, Video];
  VoicePrompt: [Schema.VoicePrompt, VoicePrompt];
  Reel: [Schema.Reel, Reel];
  Comment: [Schema.Comment, Comment];
  ChatList: [Schema.ChatList, Chat[]];
  ChatListItem: [Schema.ChatListItem, Chat];
  Chat: [Schema.Chat, Chat];
  ChatMessage: [Schema.ChatMessage, Message];
  MessageAttachment: [Schema.MessageAttachment, Attachment];
  Group: [Schema.Group, Group];
  Notification: [Schema.Notification, Notification];
  Gift: [Schema.Gift, Gift];
  Spotlight: [Schema.Spotlight, Spotlight];
  Meet: [Schema.Meet, Meet];
  SpotifyArtist: [Schema.SpotifyArtist, Schema.SpotifyArtist];
  SpotifyTrack: [Schema.SpotifyTrack, Schema.SpotifyTrack];
  TiktokMedia: [Schema.TiktokMedia, Schema.TiktokMedia];
  ReviewUser: [Schema.ReviewUser, Member];
  ReviewVideo: [Schema.ReviewVideo, Video | Reel];
};

type SameKeys<A, B> = [keyof A, keyof B] extends [keyof B, keyof A] ? true : false;

type RecordFor<Type> = {
  [Name in keyof Records]: SameKeys<Type, Records[Name][0]> extends true ? Records[Name][1] : never;
}[keyof Records];

/** What a resolver gives for a type of the schema. The schema's dates are texts; a `Date` becomes one. */
type Answer<Type> = Type extends (infer Item)[]
  ? readonly Answer<Item>[]
  : Type extends object
    ? [RecordFor<Type>] extends [never]
      ? { [Field in keyof Type]: Answer<Type[Field]> }
      : RecordFor<Type>
    : string extends Type
      ? string | Date
      : Type extends null
        ? null | undefined
        : Type;

type Field<Type, Source> = (record: Source, context: Context, args: never) => Answer<Type>;

/** The fields that the record doesn't hold as they are asked for. */
type Missing<Type, Source> = {
  [Name in keyof Type]-?: Name extends keyof Source
    ? Source[Name] extends Answer<Type[Name]>
      ? never
      : Name
    : Name;
}[keyof Type];

/** A resolver for each field that the record lacks, and for any other that needs one. */
export type Fields<Name extends keyof Records, Type = Records[Name][0], Source = Records[Name][1]> = {
  [Key in keyof Type]?: Field<Type[Key], Source>;
} & { [Key in Missing<Type, Source>]: Field<Type[Key], Source> };

type RootFields<Fields> = {
  [Name in keyof Fields]?: Fields[Name] extends { args: infer Args; answer: infer Type }
    ? (args: Args, context: Context) => Answer<Type> | Promise<Answer<Type>>
    : never;
};

/** One area's share of a service: root fields as `(args, context)`, others as `(record, context, args)`. */
export type Resolvers<Name extends Service = 'api'> = {
  [Root in keyof Schema.RootFields[Name]]?: RootFields<Schema.RootFields[Name][Root]>;
} & { [Type in keyof Records]?: Fields<Type> };
