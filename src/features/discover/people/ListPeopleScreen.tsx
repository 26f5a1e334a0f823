import type { DocumentNode, OperationVariables } from '@apollo/client';
import { useEffect, useEffectEvent } from 'react';
import type { HereTo, Interest, Zodiac } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { AppNotifType } from '@/features/notifications/banners/appNotif';
import { useAppNotifications } from '@/features/notifications/banners/useAppNotifications';
import { useAppNotifStore } from '@/features/notifications/banners/useAppNotifStore';
import { ModalLeftTitle } from '@/ui/headers/ModalLeftTitle';
import { useHeader } from '@/ui/headers/useHeader';
import { FilteredPeople } from './FilteredPeople';
import { PhotoGate } from './gates';
import { ListHeader, type ListHeaderType } from './ListHeader';

type Props = {
  title: string;
  /** A paged query of member cards. */
  gqlQuery: DocumentNode;
  /** Its root field. */
  queryName: string;
  variables?: OperationVariables;
  interest?: Interest;
  hereTo?: HereTo;
  zodiac?: Zodiac;
  noPeopleTitle?: string;
  listHeaderType?: ListHeaderType;
  /** The share of presses that try an advert first. */
  adRandom?: number;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ListPeopleScreen: Props;
  }
}

export function ListPeopleScreen(props: Props) {
  const { title, gqlQuery, queryName, variables, interest, hereTo, zodiac } = props;
  const { noPeopleTitle, listHeaderType, adRandom = 0.2 } = props;
  useHeader({ left: <ModalLeftTitle title={title} /> });
  useMatchesNotice(queryName === 'unhandledMatches');

  return (
    <FilteredPeople
      query={gqlQuery}
      variables={{
        ...variables,
        ...(hereTo && { hereTo }),
        ...(interest && { interest }),
        ...(zodiac && { zodiac }),
      }}
      Gate={PhotoGate}
      header={<ListHeader type={listHeaderType} interest={interest} title={title} />}
      noPeopleTitle={noPeopleTitle}
      pressEvent="list_people_user_pressed"
      adRandom={adRandom}
    />
  );
}

function useMatchesNotice(listsMatches: boolean) {
  const { t } = useLocale();
  const { addNotification } = useAppNotifications();
  const explain = useEffectEvent(() =>
    addNotification({
      id: 'matches-screen-info',
      type: AppNotifType.MatchingInfo,
      title: `💘 ${t('Your recent matches')}`,
      message: t(
        "These are your recent matches that you haven't interacted with yet. Start a conversation to make a connection! Matches without engagement will expire after a set time.",
      ),
      payload: '',
      timer: 10_000,
    }),
  );
  useEffect(() => {
    if (listsMatches && useAppNotifStore.getState().showMatchingInfoNotif) explain();
  }, [listsMatches]);
}
