import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import type { Chat, ChatMember, Me } from '@/api/types';
import { audioClick3 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { ChatStatusAlert } from '@/features/chat/ghosting/ChatStatusAlert';
import { ChatInput } from '@/features/chat/input/ChatInput';
import { addUnsent, useShownChat } from '@/features/chat/outbox/outbox';
import { useCoveredFoot, useKeyboardHeight } from '@/ui/layout/systemRoom';
import { MessageList } from './MessageList';
import { TopBanner } from './TopBanner';
import type { ChatActivity } from './useConversation';
import { useScrolling } from './useScrolling';

type Props = {
  chat: Chat;
  partner: ChatMember | undefined;
  me: Me;
  activity: ChatActivity | undefined;
  /** How many loads have been answered. */
  loads: number;
  reload: () => Promise<unknown>;
  showOptions: () => void;
  toggleTranslation: () => void;
};

const ENDED_STRIP = 40;

/** The banners, the messages and the input bar of a chat that the member may see. */
export function Conversation(props: Props) {
  const { chat, partner, me, activity, loads, reload, showOptions, toggleTranslation } = props;
  const client = useApolloClient();
  const { paperBg } = useTheme();
  const keyboard = useKeyboardHeight();
  const foot = Math.max(keyboard, useCoveredFoot());
  const { list, scrollToEnd, onScroll, onResize } = useScrolling({ chat, me, loads, keyboard });
  useShownChat(chat._id);

  async function pull() {
    await reload();
    scrollToEnd(false);
  }

  function send(text: string) {
    addUnsent(client, chat._id, text, me._id);
    scrollToEnd();
  }

  function inputOnFocus() {
    audioClick3();
    scrollToEnd();
  }

  return (
    <>
      <View style={styles.filling}>
        <TopBanner
          aiCoach={partner?.aiCoach ?? false}
          translating={chat.useTranslation ?? false}
          tokens={me.account?.availableTranslationAmount ?? 0}
          remaining={activity?.availableTranslationAmount}
        />
        {/* Above a keyboard, a small phone has no room for it beside what is being written. */}
        {keyboard === 0 && <ChatStatusAlert chat={chat} showOptions={showOptions} />}
        <View style={styles.filling} onLayout={onResize}>
          <MessageList
            ref={list}
            chat={chat}
            partner={partner}
            meId={me._id}
            activity={activity}
            reload={pull}
            onScroll={onScroll}
          />
        </View>
        {chat.ended ? (
          <View style={{ height: ENDED_STRIP }} />
        ) : (
          <ChatInput
            chat={chat}
            user={partner}
            addUnsent={send}
            onFocus={inputOnFocus}
            toggleTranslation={toggleTranslation}
          />
        )}
      </View>
      <View style={{ height: foot, backgroundColor: chat.ended ? undefined : paperBg }} />
    </>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
