import type { Service } from '../../src/api/services';
import type { Resolvers } from '../graphql/resolverTypes';
import { account } from './account';
import { achievements } from './achievements';
import { calls } from './calls';
import { chatCoach } from './chatCoach';
import { chats } from './chats';
import { comments } from './comments';
import { credits } from './credits';
import { descriptionCoach } from './descriptionCoach';
import { freeSpin } from './freeSpin';
import { gifts } from './gifts';
import { groups } from './groups';
import { integrations } from './integrations';
import { live, liveAccess } from './live';
import { matching } from './matching';
import { me } from './me';
import { media } from './media';
import { meets } from './meets';
import { members } from './members';
import { messages } from './messages';
import { moderation } from './moderation';
import { music } from './music';
import { notifications } from './notifications';
import { ownReels } from './ownReels';
import { people } from './people';
import { photoCoach } from './photoCoach';
import { photos } from './photos';
import { places } from './places';
import { promoCodes } from './promoCodes';
import { purchases } from './purchases';
import { reels } from './reels';
import { relations } from './relations';
import { reports } from './reports';
import { sessions } from './sessions';
import { signup } from './signup';
import { snapFlirtCoach } from './snapFlirtCoach';
import { snapFlirts } from './snapFlirts';
import { surveys } from './surveys';
import { translation } from './translation';
import { travel } from './travel';
import { verification } from './verification';
import { videoRendering } from './videoRendering';
import { videos } from './videos';
import { voicePrompts } from './voicePrompts';
import { votes } from './votes';
import { waysIn } from './waysIn';
import { zodiac } from './zodiac';

/** The areas of each service. A root field that none of them answers says so in a GraphQL error. */
export const resolvers: { [Name in Service]: Resolvers<Name>[] } = {
  api: [
    account,
    achievements,
    chats,
    comments,
    credits,
    gifts,
    groups,
    integrations,
    live,
    matching,
    me,
    media,
    meets,
    members,
    messages,
    music,
    notifications,
    ownReels,
    people,
    photos,
    places,
    reels,
    relations,
    reports,
    snapFlirts,
    surveys,
    travel,
    verification,
    videos,
    voicePrompts,
    votes,
  ],
  'api-ai': [chatCoach, descriptionCoach, photoCoach, snapFlirtCoach, videoRendering, zodiac],
  'api-auth': [sessions, signup, waysIn],
  'api-media': [calls, liveAccess, translation],
  'api-store': [freeSpin, promoCodes, purchases],
  'api-moderator': [moderation],
};
