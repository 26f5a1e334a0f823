/*
 * Holds the app's own banners and draws one of them at random by weight. A draw yields only a type
 * name; with it a caller looks up the texts, colours, icon and press action in the record. Colours
 * are kept as functions of the theme and press actions as functions of the signed-in member, so
 * both are worked out when they are used and not when this module loads.
 */
import type { ComponentType } from 'react';
import type { Me } from '@/api/types';
import { openAiCoaches } from '@/core/members/openLists';
import { openModal } from '@/core/navigation/dialogs';
import { wayTo } from '@/core/navigation/routes';
import type { Gradient, StyledTheme } from '@/core/theme/themes';
import { giveRating, writeReview } from '@/core/useReview';
import { openBoost } from '@/features/credits/BoostButton';
import { isBoosting } from '@/features/credits/running';
import type { TextKey } from '@/model/translate';
import { BoostIcon, glyphIcon, HotlikeIcon, OwnAvatar } from './bannerIcons';

type BannerContent = {
  /** How many of the draw's equally likely slots it has. */
  share: number;
  title: TextKey;
  /** Its sentences. */
  subtitle: TextKey[];
  look: (theme: StyledTheme) => { gradients: Gradient; titleColor: string };
  Icon: ComponentType;
  iconIsButton?: boolean;
  /**
   * Takes the signed-in member, or null when there is none. Only the boost entry reads it.
   */
  to: (me: Me | null) => void;
};

/**
 * Takes the painter first and the theme later, so an entry names just its gradient and gets a
 * white title with it. The painter sees the colours but not the theme's name.
 */
const whiteOn =
  (paint: (colors: StyledTheme['colors']) => Gradient): BannerContent['look'] =>
  ({ colors }) => ({ gradients: paint(colors), titleColor: colors.white });

const darkOnGold: BannerContent['look'] = ({ colors }) => ({
  gradients: colors.gradientGold,
  titleColor: colors.dark,
});

// prettier-ignore
export const bannerTypes = [
  'boost', 'spotlight', 'review', 'rating', 'hotlike', 'promote', 'meet', 'aicoach', 'surveys',
] as const;
/**
 * Derived from the list above, so a name added there without an entry in the record fails the type
 * check.
 */
export type AppBannerType = (typeof bannerTypes)[number];

export const houseBanners: Record<AppBannerType, BannerContent> = {
  boost: {
    share: 4,
    title: 'Boost yourself!',
    subtitle: ['Get more matches now!'],
    look: whiteOn(({ purple, blue }) => [purple, blue]),
    Icon: BoostIcon,
    iconIsButton: true,
    // With no member the offer date is undefined, and isBoosting is handed the null itself.
    to: (me) => openBoost(isBoosting(me), me?.boostOfferExpireDate),
  },
  spotlight: {
    share: 3,
    title: 'Add a Spotlight!',
    subtitle: ['Get more engagement!'],
    look: whiteOn(({ pink, orange }) => [pink, orange]),
    Icon: OwnAvatar,
    to: () => openModal('SpotlightModal'),
  },
  review: {
    share: 2,
    title: 'Submit a review!',
    subtitle: ['Let others know what you think.'],
    look: whiteOn(({ purple, pink }) => [purple, pink]),
    Icon: glyphIcon({ iconLib: 'MaterialIcons', iconName: 'reviews' }, ({ white }) => [white, white]),
    to: writeReview,
  },
  rating: {
    share: 1,
    title: 'Enjoying the app?',
    subtitle: ['Please give a good rating!', 'Press here.'],
    look: whiteOn(({ purple, pink }) => [purple, pink]),
    Icon: glyphIcon({ iconLib: 'AntDesign', iconName: 'like' }, (colors) => colors.gradientSecondary),
    to: giveRating,
  },
  hotlike: {
    share: 1,
    title: 'Use Hot Likes!',
    subtitle: ['Get more engagement!'],
    look: darkOnGold,
    Icon: HotlikeIcon,
    to: () => openModal('HotLikesModal'),
  },
  promote: {
    share: 1,
    title: 'Promote your videos',
    subtitle: ['Get more engagement!'],
    look: whiteOn((colors) => colors.gradientSecondary),
    Icon: glyphIcon({ iconLib: 'FontAwesome5', iconName: 'fire-alt' }, (colors) => colors.gradientGold),
    to: wayTo('MyReelsScreen'),
  },
  meet: {
    share: 1,
    title: 'Want to meet?',
    subtitle: ['Add a meet idea!'],
    look: whiteOn((colors) => colors.gradientPrimary),
    Icon: glyphIcon({ iconLib: 'FontAwesome5', iconName: 'people-arrows' }, ({ dark }) => [dark, dark]),
    to: wayTo('MeetScreen'),
  },
  aicoach: {
    share: 1,
    title: 'AI dating coaches',
    subtitle: ['Let the AI coaches help you!'],
    look: darkOnGold,
    Icon: glyphIcon(
      { iconLib: 'MaterialIcons', iconName: 'assistant' },
      (colors) => colors.gradientSecondary,
    ),
    to: openAiCoaches,
  },
  surveys: {
    share: 1,
    title: 'Submit a survey!',
    subtitle: ['Give feedback and earn free credits!'],
    // Written out because whiteOn can't see the theme's name, which decides the title colour here.
    look: ({ name, colors }) => ({
      gradients: [colors.green, colors.blue],
      titleColor: name === 'dark' ? colors.dark : colors.white,
    }),
    Icon: glyphIcon({ iconLib: 'FontAwesome5', iconName: 'coins' }, (colors) => colors.gradientSecondary),
    to: wayTo('SurveysScreen'),
  },
};

export function getRandomBannerType() {
  // Repeats each type as often as its share. The shares add up to 15, so boost fills slots 0 to 3,
  // spotlight 4 to 6 and review 7 and 8; a random 0.5 gives floor(7.5) = 7, a review.
  const slots = bannerTypes.flatMap((type) => Array.from({ length: houseBanners[type].share }, () => type));
  // The fallback would be reached only if the shares were all zero and the list empty.
  return slots[Math.floor(Math.random() * slots.length)] ?? 'review';
}
