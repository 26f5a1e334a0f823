import { SPOTLIGHTS, SPOTLIGHTS_FULL } from '@/api/main/credits';
import { ADD_SPOTLIGHT, BOOST_PROFILE } from '@/api/store';

// What a dialog and its half-price offer have in common.

export const REGULAR_PRICE = 300;

export const boostSpend = {
  document: BOOST_PROFILE,
  variables: {},
  sound: true,
  review: true,
  event: 'boost_added',
  errorEvent: 'boost_add_error',
};

export const spotlightSpend = {
  document: ADD_SPOTLIGHT,
  variables: {},
  refetch: [SPOTLIGHTS, SPOTLIGHTS_FULL],
  success: 'You added yourself in Spotlight!',
  sound: true,
  review: true,
  event: 'spotlight_added',
  errorEvent: 'spotlight_add_error',
};
