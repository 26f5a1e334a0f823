import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { SEND_MESSAGE_TO_CHAT } from '@/api/main/chats';
import { runAction } from '@/core/client/useAction';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { getRandomUuid } from '@/model/getRandomUuid';

/** The `clientId` stays with the choice, so that sharing again after a lost answer sends nothing twice. */
type Choice = { chatId: string; clientId: string };

/** The chosen chats, and the sending of a text to them in that order. Those that fail stay chosen. */
export function useSharing(text: string) {
  const client = useApolloClient();
  const track = useTrack();
  const close = useClose();
  const [attempt, sharing] = useOneAtATime();
  const [choices, setChoices] = useState<Choice[]>([]);

  function toggle(chatId: string) {
    const choice = { chatId, clientId: getRandomUuid() };
    setChoices((held) => {
      const others = held.filter((one) => one.chatId !== chatId);
      return others.length < held.length ? others : [...held, choice];
    });
  }

  async function sendToAll() {
    track('share_with_chat_message');
    const failed: Choice[] = [];
    for (const choice of choices) {
      const sent = await runAction(client, SEND_MESSAGE_TO_CHAT, { args: { ...choice, text } });
      if (!sent) failed.push(choice);
    }
    setChoices(failed);
    if (failed.length > 0) return;
    close();
    showToast('Shared successfully!', 'success');
  }

  return { chosenIds: choices.map(({ chatId }) => chatId), toggle, share: () => attempt(sendToAll), sharing };
}
