import { openArea } from '@/core/navigation/areas';
import { openModal } from '@/core/navigation/dialogs';
import { wayTo } from '@/core/navigation/routes';
import type { Card } from './card';
import { HotLikeFlame, OwnReelsAvatar } from './corners';
import * as pictures from './pictures';
import { action, goLive } from './taps';

/** The cards that open a screen or start something. */
export const featureCards = {
  nearby: { title: 'Who Is Nearby?', picture: pictures.nearby, tap: action('nearby', wayTo('NearbyScreen')) },
  snapflirt: {
    title: 'Snap Flirt',
    subtitle: 'Flirt without matching!',
    picture: pictures.snapflirt,
    tap: action('snapflirt', wayTo('SnapFlirtScreen')),
  },
  explore: {
    title: 'Discover Members',
    subtitle: 'Explore interests',
    picture: pictures.groups,
    tap: action('explore', wayTo('DiscoverMembersScreen')),
  },
  live: { title: 'Live', subtitle: 'Start live stream', picture: pictures.reels, tap: goLive },
  popular: {
    title: 'How Popular Are You?',
    picture: pictures.popularity,
    tap: action('popularity', wayTo('PopularityScreen')),
  },
  meet: { title: 'Want To Meet?', picture: pictures.meet, tap: action('meet', wayTo('MeetScreen')) },
  spotlight: {
    title: 'Spotlight',
    subtitle: 'Shine in the spotlight!',
    picture: pictures.spotlight,
    tap: action('spotlight', wayTo('SpotlightsScreen')),
    haptic: false,
  },
  invite: {
    title: 'Invite Friends',
    picture: pictures.invite,
    tap: action('invites', wayTo('InviteScreen')),
  },
  match: {
    title: 'Find Your Match',
    subtitle: 'Start sending likes now!',
    picture: pictures.match,
    tap: action('match', () => openArea('match')),
  },
  jackpot: {
    title: 'Jackpot',
    subtitle: 'Win something every day!',
    picture: pictures.jackpot,
    tap: action('jackpot', wayTo('WheelSpinScreen')),
  },
  zodiac: {
    title: 'Zodiac signs',
    subtitle: 'Find your star match!',
    picture: pictures.zodiac,
    tap: action('zodiac', wayTo('DiscoverZodiacScreen')),
  },
  travels: {
    title: 'Travels',
    subtitle: 'Travel plans',
    picture: pictures.travels,
    tap: action('travels', wayTo('TravelPlanScreen')),
  },
  visitors: {
    title: 'Visitors',
    subtitle: 'Who visited your profile?',
    picture: pictures.visitors,
    tap: action('visitors', wayTo('VisitorsScreen')),
  },
  search: {
    title: 'Search',
    subtitle: 'Search for users',
    picture: pictures.search,
    tap: action('search', wayTo('SearchScreen', { query: '' })),
  },
  viplounge: {
    title: 'VIP Lounge',
    picture: pictures.viplounge,
    tap: action('vip', wayTo('VipLoungeScreen')),
  },
  unlimited_voting_vip: {
    title: 'Unlimited Matching',
    picture: pictures.unlimitedmatching,
    tap: action('meet', () => openArea('match')),
  },
  groups: {
    title: 'Groups & Posts',
    subtitle: 'Share your thoughts',
    picture: pictures.explore,
    tap: action('groups', () => openArea('home')),
  },
  reels: {
    title: 'Videos',
    subtitle: 'Find matches in videos',
    picture: pictures.reels,
    tap: action('reels', wayTo('DiscoverReelsScreen')),
    Corner: OwnReelsAvatar,
  },
  hotlikes: {
    title: 'Hot Likes',
    subtitle: 'Match like a pro!',
    picture: pictures.reels,
    tap: action('hotlikes', () => openModal('HotLikesModal')),
    Corner: HotLikeFlame,
  },
} satisfies Record<string, Card>;
