import type { HereTo, Interest, Zodiac } from '@/api/enums';
import { YES_MATCHES } from '@/api/main/matching';
import * as people from '@/api/main/people';
import type { Card } from './card';
import * as pictures from './pictures';
import { list } from './taps';

const seeking = (hereTo: HereTo) => list(people.PEOPLE_SEEKING, 'peopleSeeking', { hereTo });

const sharing = (interest: Interest) =>
  list(people.PEOPLE_WITH_INTEREST, 'peopleWithInterest', { interest, listHeaderType: 'Interest' });

const sign = (zodiac: Exclude<Zodiac, 'UNDISCLOSED'>, picture: number): Card => ({
  title: zodiac,
  picture,
  zodiac,
  tap: list(people.PEOPLE_WITH_ZODIAC, 'peopleWithZodiac', { zodiac }),
});

/** The cards that open a list of members. */
export const listCards = {
  likes_you: {
    title: 'Who Likes You?',
    subtitle: 'Find out now!',
    picture: pictures.likesyou,
    tap: list(YES_MATCHES, 'yesMatches'),
  },
  ai_coaches: {
    title: 'AI Coaches',
    subtitle: 'Chat with our AI dating coaches',
    picture: pictures.aicoach,
    tap: list(people.GET_AI_COACHES, 'getAiCoaches'),
  },
  top_picks: {
    title: 'Top picks',
    subtitle: 'Top picks for you!',
    picture: (gender) => (gender === 'MAN' ? pictures.toppicksWomen : pictures.toppicksMen),
    tap: list(people.TOP_PICKS, 'topPicks'),
  },
  top_rated: {
    title: 'Top Rated',
    subtitle: 'Most liked members',
    picture: pictures.toprated,
    tap: list(people.TOP_RATED, 'topRated'),
  },
  voice_recordings: {
    title: 'Voices',
    subtitle: 'Members with voice recordings',
    picture: pictures.voicerecordings,
    tap: list(people.MEMBERS_WITH_VOICE_RECORDINGS, 'membersWithVoiceRecordings', {
      listHeaderType: 'Voice',
    }),
  },
  chatty_members: {
    title: 'Chatty Members',
    picture: pictures.chattymembers,
    tap: list(people.CHATTY_MEMBERS_VIP, 'chattyMembersVip'),
  },
  popular_members: {
    title: 'Popular Members',
    picture: pictures.popularmembers,
    tap: list(people.POPULAR_PEOPLE_VIP, 'popularPeopleVip'),
  },
  new_members: {
    title: 'New Members',
    picture: pictures.newmembers,
    tap: list(people.NEW_PEOPLE_VIP, 'newPeopleVip'),
  },
  recent_active: {
    title: 'Recent Active',
    picture: pictures.friendzone,
    tap: list(people.ACTIVE_PEOPLE_VIP, 'activePeopleVip'),
  },
  verified_profiles: {
    title: 'Verified Profiles',
    picture: pictures.verifiedprofiles,
    tap: list(people.MEMBERS_WITH_VERIFIED_PHOTO, 'membersWithVerifiedPhoto'),
  },
  voted_no: {
    title: 'Voted No',
    subtitle: 'Members that voted no for you',
    picture: pictures.votedno,
    tap: list(people.NEGATIVE_VOTE_PEOPLE, 'negativeVotePeople'),
  },
  travelers: {
    title: 'Travelers',
    subtitle: 'Members with travel plans',
    picture: pictures.travelers,
    tap: list(people.MEMBERS_WITH_TRAVEL_PLANS, 'membersWithTravelPlans'),
  },
  private_videos: {
    title: 'Private Videos',
    subtitle: 'Members with private videos',
    picture: pictures.privateVideos,
    tap: list(people.MEMBERS_WITH_PRIVATE_VIDEOS, 'membersWithPrivateVideos'),
  },
  private_photos: {
    title: 'Private Photos',
    subtitle: 'Members with private photos',
    picture: pictures.privatePhotos,
    tap: list(people.MEMBERS_WITH_PRIVATE_PHOTOS, 'membersWithPrivatePhotos'),
  },
  matching_members: {
    title: 'Matching',
    subtitle: 'Members looking for someone like you',
    picture: pictures.matching,
    tap: list(people.MATCHING_MEMBERS_VIP, 'matchingMembersVip'),
  },
  match_videos: {
    title: 'Match Videos',
    picture: pictures.matchVideo,
    tap: list(people.MEMBERS_WITH_MATCH_VIDEO, 'membersWithMatchVideo'),
  },

  seeking_love: {
    title: 'Seeking Love',
    subtitle: 'Find a relation',
    picture: pictures.seekinglove,
    tap: seeking('RELATIONSHIP'),
  },
  seeking_friends: {
    title: 'Seeking Friends',
    subtitle: 'Find new friends',
    picture: pictures.lookingforfriends,
    tap: seeking('FRIENDSHIP'),
  },
  seeking_hookup: {
    title: 'Seeking Hookup',
    subtitle: 'One Night Stand',
    picture: pictures.seekinghookup,
    tap: seeking('ONE_NIGHT'),
  },
  seeking_dates: { title: 'Seeking Dates', picture: pictures.seekingdates, tap: seeking('DATE') },
  seeking_chat: { title: 'Wants To Chat', picture: pictures.chat, tap: seeking('CHAT') },

  walking: {
    title: 'Walking',
    subtitle: 'Take a walk together!',
    picture: pictures.walking,
    tap: sharing('WALKING'),
  },
  love_beaches: {
    title: 'Love Beaches',
    subtitle: 'Put your feet in the sand!',
    picture: pictures.lovebeaches,
    tap: sharing('BEACHES'),
  },
  party_people: {
    title: 'Party Lovers',
    subtitle: "Let's party!",
    picture: pictures.partypeople,
    tap: sharing('PARTY'),
  },
  gym_people: { title: 'Gym Goers', picture: pictures.gympeople, tap: sharing('GYM') },
  love_travels: {
    title: 'Travels',
    subtitle: 'Travel the world!',
    picture: pictures.lovetravel,
    tap: sharing('TRAVEL'),
  },
  cooking: { title: 'Cooking', picture: pictures.cooking, tap: sharing('COOKING') },
  music: { title: 'Music', picture: pictures.music, tap: sharing('MUSIC') },
  dog_lovers: {
    title: 'Dog Life',
    subtitle: 'Not just a pet!',
    picture: pictures.doglovers,
    tap: sharing('DOGS'),
  },
  foodies: { title: 'Foodies', picture: pictures.foodies, tap: sharing('FOOD_AND_DRINK') },
  horse_lovers: {
    title: 'Horse Life',
    subtitle: 'Horses are my life!',
    picture: pictures.horselovers,
    tap: sharing('HORSES'),
  },
  bikers: {
    title: 'Motorbikes',
    subtitle: 'Ride with me!',
    picture: pictures.bikers,
    tap: sharing('MOTOR_BIKES'),
  },
  gamers: { title: 'Gamers', subtitle: "Let's play!", picture: pictures.gamers, tap: sharing('GAMING') },
  road_trips: {
    title: 'Road Trips',
    subtitle: "Let's go on a road trip!",
    picture: pictures.roadtrips,
    tap: sharing('ROAD_TRIPS'),
  },
  series: {
    title: 'Series And Movies',
    subtitle: "Let's watch a series!",
    picture: pictures.series,
    tap: sharing('MOVIES_AND_SERIES'),
  },
  coffee: {
    title: 'Coffee Lovers',
    subtitle: "Can't live without it!",
    picture: pictures.coffee,
    tap: sharing('COFFEE'),
  },

  zodiac_aries: sign('Aries', pictures.aries),
  zodiac_taurus: sign('Taurus', pictures.taurus),
  zodiac_gemini: sign('Gemini', pictures.gemini),
  zodiac_cancer: sign('Cancer', pictures.cancer),
  zodiac_leo: sign('Leo', pictures.leo),
  zodiac_virgo: sign('Virgo', pictures.virgo),
  zodiac_libra: sign('Libra', pictures.libra),
  zodiac_scorpius: sign('Scorpius', pictures.scorpius),
  zodiac_sagittarius: sign('Sagittarius', pictures.sagittarius),
  zodiac_capricornus: sign('Capricornus', pictures.capricornus),
  zodiac_aquarius: sign('Aquarius', pictures.aquarius),
  zodiac_pisces: sign('Pisces', pictures.pisces),
} satisfies Record<string, Card>;
