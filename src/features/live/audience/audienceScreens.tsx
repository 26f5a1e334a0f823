import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CURRENT_LIVE_VIEWERS, GET_LIVE_STREAM_COMMENTS } from '@/api/main/live';
import type { UserListFragment } from '@/api/types';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { type PagedList, usePagedList } from '@/core/client/usePagedList';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { getNameForUser } from '@/model/member/names';
import type { TextKey } from '@/model/translate';
import { List } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import { isSigned, LiveEntry, MemberLine, type SignedComment } from './LiveEntry';
import { useAudienceOptions } from './useAudienceOptions';

type ViewersProps = {
  /** The streamer's. */
  userId: string;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    LiveCommentsScreen: undefined;
    LiveViewersScreen: ViewersProps;
  }
}

type Kind<Item> = {
  logAs: string;
  memberOf: (item: Item) => UserListFragment;
  draw: (item: Item, onPress?: () => void) => ReactNode;
  allowChat: boolean;
  empty?: TextKey;
};

const comments: Kind<SignedComment> = {
  logAs: 'getLiveStreamComments',
  memberOf: ({ user }) => user,
  draw: (entry, onPress) => <LiveEntry entry={entry} showDate onPress={onPress} />,
  allowChat: true,
  empty: 'No comments yet',
};

const viewers: Kind<UserListFragment> = {
  logAs: 'currentLiveViewers',
  memberOf: (viewer) => viewer,
  draw: (viewer, onPress) => (
    <MemberLine member={viewer} onPress={onPress}>
      <StyledText numberOfLines={1}>{getNameForUser(viewer)}</StyledText>
    </MemberLine>
  ),
  allowChat: false,
};

/** Everything that was written in the member's own streams. */
export function LiveCommentsScreen() {
  const me = useMe();
  const list = usePagedList(GET_LIVE_STREAM_COMMENTS, {});
  const items = list.items.filter(isSigned);
  return <AudienceList {...list} kind={comments} items={items} hasOptions={({ _id }) => _id !== me?._id} />;
}

export function LiveViewersScreen({ userId }: ViewersProps) {
  const me = useMe();
  const list = usePagedList(CURRENT_LIVE_VIEWERS, { userId });
  return <AudienceList {...list} kind={viewers} hasOptions={() => userId === me?._id} />;
}

type Props<Item> = Pick<PagedList<unknown>, 'error' | 'reload'> & {
  kind: Kind<Item>;
  items: readonly Item[];
  hasOptions: (member: UserListFragment) => boolean;
};

function AudienceList<Item extends { _id: string }>({ kind, hasOptions, ...list }: Props<Item>) {
  const { t } = useLocale();
  const { logAs, memberOf, draw, allowChat, empty } = kind;
  const offerOptions = useAudienceOptions({ mayBan: true, allowChat });
  const isEmpty = list.items.length === 0;
  useLoggedFailure(isEmpty ? `${logAs} onError` : `${logAs} fetchMore onError`, list.error);

  function renderItem(item: Item) {
    const member = memberOf(item);
    return draw(item, hasOptions(member) ? () => offerOptions(member) : undefined);
  }

  return (
    <List
      {...list}
      testID="audience"
      keyOf={({ _id }) => _id}
      renderItem={renderItem}
      empty={
        empty && (
          <StyledText size={20} weight={900} align="center" style={styles.empty}>
            {t(empty)}
          </StyledText>
        )
      }
      gap={5}
      padding={10}
      lookAhead={0.6}
    />
  );
}

const styles = StyleSheet.create({ empty: { marginTop: 40 } });
