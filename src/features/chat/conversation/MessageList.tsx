import type { Ref } from 'react';
import type { Chat, ChatMember } from '@/api/types';
import { ReceivedChatMessage, SentChatMessage } from '@/features/chat/bubbles/chatMessages';
import { contentKind } from '@/features/chat/bubbles/contentKind';
import { NoMessages } from '@/features/chat/bubbles/NoMessages';
import { TimeLabel } from '@/features/chat/bubbles/TimeLabel';
import { TypingIndicator } from '@/features/chat/bubbles/TypingIndicator';
import { useUnsent } from '@/features/chat/outbox/outbox';
import { UnsentChatMessage } from '@/features/chat/outbox/UnsentChatMessage';
import { List, type ListHandle } from '@/ui/lists/List';
import { type ChatRow, toChatRows } from './toChatRows';
import type { ChatActivity } from './useConversation';

type Props = {
  chat: Chat;
  partner: ChatMember | undefined;
  meId: string;
  activity: ChatActivity | undefined;
  reload: () => Promise<unknown>;
  onScroll: (offset: number, left: number) => void;
  ref: Ref<ListHandle>;
};

const FEWEST_WITHOUT_PORTRAIT = 5;

// A row and not the list's footer, which would appear below the edge.
const typingRow = { kind: 'typing', key: 'typing' } as const;
type Item = ChatRow | typeof typingRow;

const keyOf = ({ key }: Item) => key;
// With its place in a run a row keeps its height, and its avatar, when it is handed on.
const kindOf = (item: Item) =>
  item.kind === 'sent' || item.kind === 'received'
    ? `${item.kind} ${item.messageOrderType} ${contentKind(item.message)}`
    : item.kind;

export function MessageList({ chat, partner, meId, activity, reload, onScroll, ref }: Props) {
  const unsent = useUnsent(chat._id);
  const viewed = activity?.lastViewed.find(({ userId }) => userId === partner?._id);
  const typing = partner && activity?.typingUserIds.includes(partner._id);
  const rows = toChatRows({ messages: chat.messages.nodes, unsent, meId, viewed });

  const renderItem = (item: Item) =>
    item.kind === 'typing' ? (
      <TypingIndicator user={partner} />
    ) : (
      <MessageRow row={item} chat={chat} partner={partner} />
    );

  return (
    <List<Item>
      ref={ref}
      testID="messages"
      fromBottom
      items={typing ? [...rows, typingRow] : rows}
      keyOf={keyOf}
      kindOf={kindOf}
      renderItem={renderItem}
      header={partner && rows.length < FEWEST_WITHOUT_PORTRAIT && <NoMessages user={partner} />}
      endSpace={12}
      reload={reload}
      onScroll={onScroll}
    />
  );
}

function MessageRow({ row, chat, partner }: Pick<Props, 'chat' | 'partner'> & { row: ChatRow }) {
  const { messageOrderType } = row;
  return (
    <>
      {row.dated && <TimeLabel date={row.message.created} />}
      {row.kind === 'received' && (
        <ReceivedChatMessage
          message={row.message}
          user={chat.members.find(({ _id }) => _id === row.message.fromId)}
          messageOrderType={messageOrderType}
        />
      )}
      {row.kind === 'sent' && (
        <SentChatMessage
          message={row.message}
          user={partner}
          marker={row.marker}
          messageOrderType={messageOrderType}
        />
      )}
      {row.kind === 'unsent' && (
        <UnsentChatMessage key={row.key} message={row.message} messageOrderType={messageOrderType} />
      )}
    </>
  );
}
