import { StyleSheet, View } from 'react-native';
import CheckCircleIcon from 'react-native-heroicons/outline/CheckCircleIcon';
import type { ChatMember, ChatMessage } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { MessageWrapper } from './frames';
import { MessageContent } from './MessageContent';
import { PILL_OVERHANG } from './MessageReactions';
import { PartnerAvatar, PartnerPicture } from './PartnerAvatar';
import { joinsBelow, type MessageOrderType } from './runs';

/** `seenUpToHere` is the newest message that the other member has seen; `seen` are those before it. */
export type ReadMarker = 'sent' | 'seen' | 'seenUpToHere';

export const AVATAR_SIZE = 28;
export const MARKER_SIZE = 18;

type Props = { message: ChatMessage; user: ChatMember | undefined; messageOrderType: MessageOrderType };

const roomForPill = ({ reactions }: ChatMessage) => reactions.length > 0 && styles.abovePill;

export function ReceivedChatMessage({ message, user, messageOrderType }: Props) {
  return (
    <MessageWrapper testID="message" side="received" {...{ messageOrderType }} style={roomForPill(message)}>
      <View style={styles.avatar}>
        {!joinsBelow(messageOrderType) && <PartnerAvatar user={user} size={AVATAR_SIZE} />}
      </View>
      <MessageContent sender={user} side="received" messageOrderType={messageOrderType} message={message} />
    </MessageWrapper>
  );
}

export function SentChatMessage({ message, user, messageOrderType, marker }: Props & { marker: ReadMarker }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <MessageWrapper testID="message" side="sent" {...{ messageOrderType }} style={roomForPill(message)}>
      <MessageContent side="sent" messageOrderType={messageOrderType} message={message} />
      <View style={styles.marker}>
        {marker === 'seenUpToHere' && <PartnerPicture user={user} size={14} label={t('Seen')} />}
        {marker === 'sent' && (
          <View role="img" aria-label={t('Sent')}>
            <ReadableIcon Icon={CheckCircleIcon} size={MARKER_SIZE} color={colors.gray} />
          </View>
        )}
      </View>
    </MessageWrapper>
  );
}

const styles = StyleSheet.create({
  abovePill: { paddingBottom: PILL_OVERHANG },
  avatar: { width: AVATAR_SIZE, marginRight: 3 },
  marker: { width: MARKER_SIZE, height: MARKER_SIZE, alignItems: 'center', justifyContent: 'center' },
});
