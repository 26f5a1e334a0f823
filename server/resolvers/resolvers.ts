import type { Service } from '../../src/api/services';
import type { Resolvers } from '../graphql/resolverTypes';
import { account } from './account/account';
import { integrations } from './account/integrations';
import { me } from './account/me';
import { music } from './account/music';
import { sessions } from './account/sessions';
import { signup } from './account/signup';
import { verification } from './account/verification';
import { waysIn } from './account/waysIn';
import { calls } from './chats/calls';
import { chatCoach } from './chats/chatCoach';
import { chats } from './chats/chats';
import { groups } from './chats/groups';
import { messages } from './chats/messages';
import { translation } from './chats/translation';
import { credits } from './credits/credits';
import { freeSpin } from './credits/freeSpin';
import { gifts } from './credits/gifts';
import { promoCodes } from './credits/promoCodes';
import { purchases } from './credits/purchases';
import { achievements } from './engagement/achievements';
import { live, liveAccess } from './engagement/live';
import { notifications } from './engagement/notifications';
import { snapFlirtCoach } from './engagement/snapFlirtCoach';
import { snapFlirts } from './engagement/snapFlirts';
import { surveys } from './engagement/surveys';
import { media } from './media/media';
import { photoCoach } from './media/photoCoach';
import { photos } from './media/photos';
import { videoRendering } from './media/videoRendering';
import { videos } from './media/videos';
import { voicePrompts } from './media/voicePrompts';
import { moderation } from './moderation/moderation';
import { reports } from './moderation/reports';
import { descriptionCoach } from './people/descriptionCoach';
import { matching } from './people/matching';
import { members } from './people/members';
import { people } from './people/people';
import { relations } from './people/relations';
import { votes } from './people/votes';
import { zodiac } from './people/zodiac';
import { comments } from './reels/comments';
import { ownReels } from './reels/ownReels';
import { reels } from './reels/reels';
import { meets } from './travel/meets';
import { places } from './travel/places';
import { travel } from './travel/travel';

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
