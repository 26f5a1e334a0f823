import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import CheckCircleIcon from 'react-native-heroicons/outline/CheckCircleIcon';
import ChatBubbleOvalLeftEllipsisIcon from 'react-native-heroicons/solid/ChatBubbleOvalLeftEllipsisIcon';
import type { ChatListItem, UserListFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { getNameForUser } from '@/model/member/names';
import { Touchable } from '@/ui/controls/Touchable';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';
import { ChatStateLine } from './ChatStateLine';
import { LastMessage } from './LastMessage';

type Props = { chat: ChatListItem; me: { _id: string } };

const MARK_SIZE = 20;

export function ChatItem({ chat, me }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { chatId, members, lastMessage } = chat;
  const partner = members?.find((member) => member?._id !== me._id);

  if (!members) return <ErrorAlert error="Chat or chat.members are null..." />;
  if (partner === undefined) return <ErrorAlert error="Could not find user in members..." />;
  if (partner === null) return <ErrorAlert error="User is null..." />;

  const own = lastMessage?.fromId === me._id;
  const unread = !own && !lastMessage?.viewedByIds.includes(me._id);
  return (
    <Touchable style={styles.row} onPress={() => navigate('ChatScreen', { chatId })}>
      <MemberAvatar
        member={partner}
        size={60}
        moodEmoji={partner.mood}
        borderGradient={colors.gradientPrimary}
      />
      <View style={styles.lines}>
        <Row wrap="nowrap">
          <StyledText weight={600} numberOfLines={1} style={styles.name}>
            {getNameForUser(partner)}
          </StyledText>
          {partner.aiCoach && (
            <TagContainer color={colors.blue}>
              <StyledText size={12} weight={600} color={colors.white}>
                {t('AI Coach')}
              </StyledText>
            </TagContainer>
          )}
        </Row>
        {lastMessage && <LastMessage message={lastMessage} own={own} unread={unread} />}
        <ChatStateLine chat={chat} meId={me._id} />
      </View>
      {own && <SentMark partner={partner} seen={lastMessage.viewedByIds.includes(partner._id)} />}
      {unread && <UnreadMark />}
    </Touchable>
  );
}

export function TagContainer({ color, children }: { color: string; children: ReactNode }) {
  return (
    <View style={[styles.tag, { backgroundColor: color }]}>
      <Ground color={color}>{children}</Ground>
    </View>
  );
}

function SentMark({ partner: { profilePhoto }, seen }: { partner: UserListFragment; seen: boolean }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View role="img" aria-label={t(seen ? 'Seen' : 'Sent')}>
      {seen ? (
        <MemberAvatar member={{ profilePhoto }} size={MARK_SIZE} />
      ) : (
        <ReadableIcon Icon={CheckCircleIcon} size={MARK_SIZE} color={colors.gray} />
      )}
    </View>
  );
}

function UnreadMark() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View role="img" aria-label={t('Unread')}>
      <ReadableIcon Icon={ChatBubbleOvalLeftEllipsisIcon} size={MARK_SIZE} color={colors.primary} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10 },
  lines: { flex: 1, gap: 2 },
  name: { flexShrink: 1 },
  tag: { borderRadius: 6, paddingHorizontal: 6, paddingVertical: 2 },
});
