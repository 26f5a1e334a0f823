import { wayToArea } from '@/core/navigation/areas';
import { openModal } from '@/core/navigation/dialogs';
import { wayTo } from '@/core/navigation/routes';
import type { Card } from './card';
import { HotLikeFlame, OwnReelsAvatar } from './corners';
import * as pictures from './pictures';
import { action, goLive, screen } from './taps';

/** The cards that open a screen or start something. */
export const featureCards = {
  nearby: { title: 'Who Is Nearby?', picture: pictures.nearby, tap: screen('nearby', wayTo('NearbyScreen')) },
  snapflirt: {
    title: 'Snap Flirt',
    subtitle: 'Flirt without matching!',
    picture: pictures.snapflirt,
    tap: screen('snapflirt', wayTo('SnapFlirtScreen')),
  },
  explore: {
    title: 'Discover Members',
    subtitle: 'Explore interests',
    picture: pictures.groups,
    tap: screen('explore', wayTo('DiscoverMembersScreen')),
  },
  live: { title: 'Live', subtitle: 'Start live stream', picture: pictures.reels, tap: goLive },
  popular: {
    title: 'How Popular Are You?',
    picture: pictures.popularity,
    tap: screen('popularity', wayTo('PopularityScreen')),
  },
  meet: { title: 'Want To Meet?', picture: pictures.meet, tap: screen('meet', wayTo('MeetScreen')) },
  spotlight: {
    title: 'Spotlight',
    subtitle: 'Shine in the spotlight!',
    picture: pictures.spotlight,
    tap: screen('spotlight', wayTo('SpotlightsScreen')),
    haptic: false,
  },
  invite: {
    title: 'Invite Friends',
    picture: pictures.invite,
    tap: screen('invites', wayTo('InviteScreen')),
  },
  match: {
    title: 'Find Your Match',
    subtitle: 'Start sending likes now!',
    picture: pictures.match,
    tap: screen('match', wayToArea('match')),
  },
  jackpot: {
    title: 'Jackpot',
    subtitle: 'Win something every day!',
    picture: pictures.jackpot,
    tap: screen('jackpot', wayTo('WheelSpinScreen')),
  },
  zodiac: {
    title: 'Zodiac signs',
    subtitle: 'Find your star match!',
    picture: pictures.zodiac,
    tap: screen('zodiac', wayTo('DiscoverZodiacScreen')),
  },
  travels: {
    title: 'Travels',
    subtitle: 'Travel plans',
    picture: pictures.travels,
    tap: screen('travels', wayTo('TravelPlanScreen')),
  },
  visitors: {
    title: 'Visitors',
    subtitle: 'Who visited your profile?',
    picture: pictures.visitors,
    tap: screen('visitors', wayTo('VisitorsScreen')),
  },
  search: {
    title: 'Search',
    subtitle: 'Search for users',
    picture: pictures.search,
    tap: screen('search', wayTo('SearchScreen', { query: '' })),
  },
  viplounge: {
    title: 'VIP Lounge',
    picture: pictures.viplounge,
    tap: screen('vip', wayTo('VipLoungeScreen')),
  },
  unlimited_voting_vip: {
    title: 'Unlimited Matching',
    picture: pictures.unlimitedmatching,
    tap: screen('meet', wayToArea('match')),
  },
  groups: {
    title: 'Groups & Posts',
    subtitle: 'Share your thoughts',
    picture: pictures.explore,
    tap: screen('groups', wayToArea('home')),
  },
  reels: {
    title: 'Videos',
    subtitle: 'Find matches in videos',
    picture: pictures.reels,
    tap: screen('reels', wayTo('DiscoverReelsScreen')),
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
