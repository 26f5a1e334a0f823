import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { CHATS } from '@/api/main/chats';
import { GET_LIVE_STREAMING_USERS } from '@/api/main/live';
import { refetchLive } from '@/core/client/refetch';
import { usePagedList } from '@/core/client/usePagedList';
import { useMeQuery } from '@/core/members/useMe';
import { useUiStore } from '@/core/stores/useUiStore';
import { MINUTE } from '@/model/dates';
import { List, type ListHandle } from '@/ui/lists/List';
import { AboveChats } from './AboveChats';
import { ChatItem } from './ChatItem';
import { NoChats } from './NoChats';
import { useChatListHeader } from './useChatListHeader';

declare module '@/core/navigation/routes' {
  interface Routes {
    Chats: undefined;
  }
}

const STALE_AFTER = 3 * MINUTE;

export function ChatList() {
  const client = useApolloClient();
  const { me, error: meError, refetchMe } = useMeQuery();
  const [showArchived, setShowArchived] = useState(false);
  const chats = usePagedList(CHATS, { showArchived });
  const list = useRef<ListHandle>(null);
  const tabPressed = useUiStore('lastChatListRefresh');

  useChatListHeader({ showArchived, setShowArchived, refresh: async () => list.current?.refresh() });

  const idleSince = chats.loading || chats.loadingMore ? undefined : chats.answeredAt;
  const isStale =
    !!tabPressed && !!idleSince && new Date(tabPressed).getTime() - idleSince.getTime() > STALE_AFTER;
  useEffect(() => {
    if (isStale) void list.current?.refresh();
  }, [isStale]);

  function reload() {
    void refetchLive(client, [GET_LIVE_STREAMING_USERS]);
    return Promise.all([chats.reload(), !me && refetchMe()]);
  }

  // No row can be drawn without knowing whose side it is seen from.
  const withoutMe = !me && { items: [], hasMore: false, loading: !meError, error: meError, retry: undefined };
  return (
    <List
      {...chats}
      {...withoutMe}
      ref={list}
      testID="chats"
      keyOf={({ chatId }) => chatId}
      renderItem={(chat) => me && <ChatItem chat={chat} me={me} />}
      reload={reload}
      header={me && <AboveChats />}
      empty={<NoChats />}
      gap={15}
      endSpace={100}
    />
  );
}
