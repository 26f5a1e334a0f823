/*
 * Defines the two offers as plain data and binds each to a screen without parameters. Both go
 * through OfferScreen, which adds the price and the behaviour, so a difference between them
 * belongs in these objects.
 */
import { boostSpend, spotlightSpend } from '@/features/credits/spend/spends';
import { type Offer, OfferScreen } from './OfferScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    BoostOfferScreen: undefined;
    SpotlightOfferScreen: undefined;
  }
}

/**
 * The success text stands after the spread and so replaces any that boostSpend carries. The end
 * field must fit the purchase, as the types don't tie one to the other.
 */
const boostOffer: Offer = {
  endField: 'boostOfferExpireDate',
  titleLines: ['Boost Offer'],
  headline: 'Get 50% discount on your next profile Boost!',
  texts: [
    'Boost your profile and get more attention for 2 hours!',
    'Boosting your profile will make it more visible to other members and increase your chances of getting matched.',
    'Your video reels will also get more attention and will be put at the top of the reels list.',
  ],
  button: 'Boost Profile Now!',
  purchase: { ...boostSpend, success: 'You boosted your profile! It will be boosted for 2 hours.' },
};

/**
 * The title lines are joined with a line break, so this title takes two lines. The purchase is
 * used unchanged.
 */
const spotlightOffer: Offer = {
  endField: 'spotlightOfferExpireDate',
  titleLines: ['Spotlight', 'Offer'],
  headline: 'Get 50% discount on your next spotlight!',
  texts: [
    'Add yourself in Spotlight and show your profile at the best spot!',
    'Adding yourself in Spotlight will increase your popularity and get more attention!',
  ],
  button: 'Add Spotlight Now!',
  purchase: spotlightSpend,
};

export const BoostOfferScreen = () => <OfferScreen {...boostOffer} />;
export const SpotlightOfferScreen = () => <OfferScreen {...spotlightOffer} />;
