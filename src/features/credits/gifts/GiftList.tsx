import type { TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { ComponentType } from 'react';
import type { UserListFragment } from '@/api/types';
import { SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { useTheme } from '@/core/theme/useTheme';
import type { Maybe } from '@/model/maybe';
import type { TextKey } from '@/model/translate';
import { Pending } from '@/ui/feedback/Pending';
import { Col } from '@/ui/layout/Col';
import { List } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import { GiftCard } from './GiftCard';

type Props<Data, Gift> = {
  query: TypedDocumentNode<Data, Record<string, never>>;
  giftsOf: (data: Data) => Maybe<Gift[]>;
  /** The giver or the receiver. A gift without one is left out. */
  memberOf: (gift: Gift) => Maybe<UserListFragment>;
  Face: ComponentType<{ gift: Gift }>;
  distanceColor: 'blue' | 'primary';
  direction: 'From' | 'To';
  noData: TextKey;
  empty: TextKey;
  pullable?: boolean;
};

export function GiftList<Data, Gift extends { _id: string; created: string }>(props: Props<Data, Gift>) {
  const { query, giftsOf, memberOf, Face } = props;
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error: meError, refetchMe } = useMeQuery();
  const { profile } = useProfile();
  const { data, loading, error, refetch } = useQuery(query, { fetchPolicy: 'network-only' });
  const gifts = data && giftsOf(data);
  const cards = (gifts ?? []).flatMap((gift) => {
    const member = memberOf(gift);
    return member ? [{ gift, member }] : [];
  });

  if (!me) return <Pending error={meError} onRetry={refetchMe} />;
  return (
    <List
      items={cards}
      keyOf={({ gift }) => gift._id}
      renderItem={({ gift, member }) => (
        <GiftCard
          member={member}
          direction={props.direction}
          created={gift.created}
          ownPosition={profile?.location?.geo?.coordinates}
          distanceColor={colors[props.distanceColor]}
        >
          <Face key={gift._id} gift={gift} />
        </GiftCard>
      )}
      gap={SPACING}
      padding={10}
      loading={loading && !gifts}
      error={error ?? (gifts ? undefined : new Error(props.noData))}
      retry={() => void refetch()}
      reload={props.pullable ? () => refetch() : undefined}
      empty={
        <Col padding={20} alignItems="center">
          <StyledText color={colors.gray} align="center">
            {t(props.empty)}
          </StyledText>
        </Col>
      }
    />
  );
}
