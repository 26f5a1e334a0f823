import type { DocumentNode } from '@apollo/client';
import { translate } from '@/core/language/translations';
import { type Routes, navigate } from '@/core/navigation/routes';
import type { Live } from '@/features/live/useLive';
import type { TextKey } from '@/model/translate';

/** What a card does. `name` is the middle of its analytics event, "discover_<name>_pressed". */
export type Tap = { name: string; follow: (title: TextKey, live: Live) => void };

type ListOptions = Pick<Routes['ListPeopleScreen'], 'interest' | 'hereTo' | 'zodiac' | 'listHeaderType'>;

export const list = (gqlQuery: DocumentNode, queryName: string, options?: ListOptions): Tap => ({
  name: queryName,
  follow: (title) =>
    navigate('ListPeopleScreen', {
      title: translate(title),
      gqlQuery,
      queryName,
      noPeopleTitle: translate('No members found right now.'),
      ...options,
    }),
});

export const action = (name: string, run: () => void): Tap => ({ name, follow: () => run() });

export const goLive: Tap = { name: 'live', follow: (_, live) => live.startLiveStream() };
