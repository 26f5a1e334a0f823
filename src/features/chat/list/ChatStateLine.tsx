import { StyleSheet } from 'react-native';
import ExclamationTriangleIcon from 'react-native-heroicons/solid/ExclamationTriangleIcon';
import StopCircleIcon from 'react-native-heroicons/solid/StopCircleIcon';
import type { ChatListItem } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { chatState, endedText } from '@/features/chat/ghosting/chatState';
import { useGhostingStore } from '@/features/chat/ghosting/useGhostingStore';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

const warnings = {
  reported: 'You were reported for ghosting!',
  reporter: 'You reported ghosting!',
  maybeGhosting: 'Are you ghosting?',
  beingGhosted: 'Are you being ghosted?',
} as const;

/** That a chat has ended or gone silent, if it has. */
export function ChatStateLine({ chat, meId }: { chat: ChatListItem; meId: string }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const ignored = useGhostingStore('ignoredChatIds').includes(chat.chatId);
  const state = chatState(chat, { meId, ignored }, ['maybeGhosting', 'beingGhosted']);
  if (!state || (state !== 'ended' && !chat.lastMessage)) return null;

  const members = chat.members?.filter((member) => member !== null) ?? [];
  const Icon = state === 'ended' ? StopCircleIcon : ExclamationTriangleIcon;
  return (
    <Row wrap="nowrap" colGap={4}>
      <Icon size={16} color={colors.red} />
      <StyledText size={14} color={colors.gray} style={styles.text}>
        {state === 'ended' ? endedText({ ...chat, members }, meId, t) : t(warnings[state])}
      </StyledText>
    </Row>
  );
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
