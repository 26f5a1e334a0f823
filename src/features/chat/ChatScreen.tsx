/*
 * Turns an address into an open chat: the address yields a chat id, the id yields the
 * conversation, and the partner is the chat's member who is not the signed-in one. The options,
 * the reply check and the header are set up from these even while they are still loading. A gate
 * then replaces the whole content; without one, a failure notice and the conversation are each
 * shown when they apply.
 */
import { useMeQuery } from '@/core/members/useMe';
import { Pending } from '@/ui/feedback/Pending';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { ChatHeader } from './conversation/ChatHeader';
import { Conversation } from './conversation/Conversation';
import { type ChatAddress, useChatId } from './conversation/useChatId';
import { useConversation } from './conversation/useConversation';
import { gateOf } from './options/gates';
import { useChatOptions } from './options/useChatOptions';
import { useReplyCheck } from './options/useReplyCheck';

declare module '@/core/navigation/routes' {
  interface Routes {
    ChatScreen: ChatAddress;
  }
}

export function ChatScreen(address: ChatAddress) {
  const { me, error: meError, refetchMe } = useMeQuery();
  const search = useChatId(address);
  const { chat, loads, activity, ...load } = useConversation(search.chatId);
  // Stays empty until both the member and the chat have loaded, because without the own id the two
  // sides cannot be told apart.
  const partner = me && chat?.members.find(({ _id }) => _id !== me._id);
  const { showOptions, toggleTranslation } = useChatOptions({ chat, partner, me });
  useReplyCheck({ chatId: search.chatId, chat, partner, loads });

  const reload = async () => load.refetch();
  // Until a load has come, nothing keeps current what is still held from an earlier visit.
  const failure = [
    { error: !me && meError, onRetry: refetchMe },
    { error: search.error, onRetry: search.refetch },
    { error: loads === 0 && load.error, onRetry: load.refetch },
  ].find(({ error }) => error);

  // Set before the gate can return, as hooks must run on each render. It also keeps the options
  // within reach on a blocked chat, where they are the way to unblock. The header stops loading
  // once there is a failure to show.
  useHeader({
    left: <ChatHeader partner={partner} loading={!(chat && me) && !failure} />,
    right: <HeaderIcon type={HeaderIconType.Options} onPress={showOptions} />,
  });

  const gate = gateOf(chat, me);
  if (gate) return gate;
  return (
    <>
      {failure && <Pending {...failure} />}
      {chat && me && (
        <Conversation
          chat={chat}
          partner={partner}
          me={me}
          activity={activity}
          loads={loads}
          reload={reload}
          showOptions={showOptions}
          toggleTranslation={toggleTranslation}
        />
      )}
    </>
  );
}
