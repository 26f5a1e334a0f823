import type { DocumentNode, OperationVariables } from '@apollo/client';
import { StyleSheet, View } from 'react-native';
import { PEOPLE_AT_DESTINATION, PEOPLE_VISITING_DESTINATION } from '@/api/main/travel';
import type { Destination, UserCardFragment } from '@/api/types';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { usePagedList } from '@/core/client/usePagedList';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTrack } from '@/core/members/useTrack';
import { navigate } from '@/core/navigation/routes';
import { LocationGate, PhotoGate } from '@/features/discover/people/gates';
import { PeopleGrid } from '@/features/discover/people/PeopleGrid';
import { LiveUsers } from '@/features/live/LiveUsers';
import type { TextKey } from '@/model/translate';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { NoMembersFound } from './NoMembersFound';

type Props = { destination: Destination };

declare module '@/core/navigation/routes' {
  interface Routes {
    LocalMembersScreen: Props;
    VisitingMembersScreen: Props;
  }
}

type Kind = {
  query: DocumentNode;
  pressEvent: string;
  emptyTitle: TextKey;
  emptyLines: TextKey[];
  bannerInset: number;
};

const DESTINATION_MEMBERS_PAGE_SIZE = 45;
const AD_CHANCE = 0.4;

const locals: Kind = {
  query: PEOPLE_AT_DESTINATION,
  pressEvent: 'local_people_user_pressed',
  emptyTitle: 'No local members found',
  emptyLines: ['At the moment no local members were found at this destination. Try again later.'],
  bannerInset: 0,
};

const visitors: Kind = {
  query: PEOPLE_VISITING_DESTINATION,
  pressEvent: 'visiting_people_user_pressed',
  emptyTitle: 'No visiting members found',
  emptyLines: [
    'At the moment no members were found with travel plans to this destination with these dates. Check again later.',
    'If you have push notifications turned on you will receive a notification when someone adds travel plans to this destination.',
  ],
  bannerInset: 20,
};

export const LocalMembersScreen = (props: Props) => <DestinationMembers {...props} kind={locals} />;
export const VisitingMembersScreen = (props: Props) => <DestinationMembers {...props} kind={visitors} />;

function DestinationMembers({ destination, kind }: Props & { kind: Kind }) {
  const { t } = useLocale();
  const track = useTrack();
  const openMember = useOpenMember();
  const { withInterstitial } = useAdNetworkInterstitial();
  const list = usePagedList<Record<string, { nodes: UserCardFragment[] }>, OperationVariables>(
    kind.query,
    { destinationId: destination._id },
    { limit: DESTINATION_MEMBERS_PAGE_SIZE },
  );
  useHeader({ right: <HeaderIcon type={HeaderIconType.Filter} onPress={() => navigate('FilterScreen')} /> });

  function press(user: UserCardFragment) {
    track(kind.pressEvent);
    openMember(user);
    withInterstitial(AD_CHANCE);
  }

  return (
    <ScreenWrapper padding={0} paddingBottom={0}>
      <LocationGate>
        <PhotoGate>
          <PeopleGrid
            {...list}
            layout="inset"
            location={destination.location}
            bannerInset={kind.bannerInset}
            lookAhead={0.5}
            endSpace={30}
            onPress={press}
            header={
              (list.loading || list.items.length > 0) && (
                <View style={styles.strip}>
                  <LiveUsers />
                </View>
              )
            }
            empty={
              <NoMembersFound title={t(kind.emptyTitle)} message={kind.emptyLines.map((line) => t(line))} />
            }
          />
        </PhotoGate>
      </LocationGate>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ strip: { marginBottom: 15 } });
