import { UNHANDLED_MATCHES, YES_MATCHES } from '@/api/main/matching';
import { GET_AI_COACHES } from '@/api/main/people';
import { translate } from '@/core/language/translations';
import { navigate } from '@/core/navigation/routes';

const NO_MATCHES = 'No matching members found right now.';

/** The matches who haven't been written to. `adRandom` is the share of presses there that try an advert. */
export const openMatches = ({ adRandom }: { adRandom?: number } = {}) =>
  navigate('ListPeopleScreen', {
    title: translate('Matches'),
    gqlQuery: UNHANDLED_MATCHES,
    queryName: 'unhandledMatches',
    noPeopleTitle: translate(NO_MATCHES),
    adRandom,
  });

export const openLikes = () =>
  navigate('ListPeopleScreen', {
    title: translate('Likes you'),
    gqlQuery: YES_MATCHES,
    queryName: 'yesMatches',
    noPeopleTitle: translate(NO_MATCHES),
  });

export const openAiCoaches = () =>
  navigate('ListPeopleScreen', {
    title: translate('AI Coaches'),
    gqlQuery: GET_AI_COACHES,
    queryName: 'getAiCoaches',
    noPeopleTitle: translate('No members found right now.'),
  });
