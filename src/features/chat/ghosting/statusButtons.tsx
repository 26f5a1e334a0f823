import { CHAT, OPEN_CHAT, REPORT_GHOSTING } from '@/api/main/chats';
import type { Chat } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { explainGhosting } from '@/core/members/explainGhosting';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { useGhostingStore } from './useGhostingStore';

export type StatusProps = {
  chat: Pick<Chat, '_id' | 'ended' | 'endedByUserId' | 'ghostingIds' | 'ghostingStatus' | 'members'>;
  meId: string;
  showOptions: () => void;
};

// The spinner stays until the banner has the chat's new state.
const reloading = { refetch: [CHAT], awaitRefetch: true };

export function GhostingButtons({ chat, urgent }: StatusProps & { urgent?: boolean }) {
  const { name } = useTheme();
  return (
    <>
      <StatusButton title="Read more" onPress={() => explainGhosting(name)} />
      <StatusButton title="End Chat" primary={urgent} onPress={() => openModal('EndChatModal', { chat })} />
    </>
  );
}

export function GhostedButtons({ chat, meId }: StatusProps) {
  const track = useTrack();
  const [sendReport, reporting] = useAction(REPORT_GHOSTING, {
    ...reloading,
    success: 'User reported for ghosting!',
    onSuccess: () => track('chat_ghosting_reported'),
  });

  function ignore() {
    useGhostingStore.getState().ignoreChat(chat._id);
    track('chat_ghosting_ignored');
  }

  function reportGhosting() {
    const receiver = chat.members.find(({ _id }) => _id !== meId);
    if (receiver) void sendReport({ chatId: chat._id, userId: receiver._id });
    else showToast('Could not find receiver user', 'error');
  }

  return (
    <>
      <StatusButton title="Ignore" onPress={ignore} />
      <StatusButton title="Report Ghosting" primary loading={reporting} onPress={reportGhosting} />
    </>
  );
}

export function EndedButtons({ chat, meId, showOptions }: StatusProps) {
  const [reopen, reopening] = useAction(OPEN_CHAT, reloading);
  if (chat.endedByUserId !== meId) return <StatusButton title="Options" onPress={showOptions} />;
  return <StatusButton title="Open chat" loading={reopening} onPress={() => reopen({ chatId: chat._id })} />;
}

type ButtonProps = { title: TextKey; primary?: boolean; loading?: boolean; onPress: () => void };

function StatusButton({ title, primary, loading, onPress }: ButtonProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Button
      kind={primary ? 'solid' : 'blue'}
      title={t(title)}
      loading={loading}
      borderColor={primary ? colors.white : undefined}
      onPress={onPress}
    />
  );
}
