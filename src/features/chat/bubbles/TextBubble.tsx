import { StyleSheet, View } from 'react-native';
import type { ChatMessage } from '@/api/types';
import { DEFAULT_CHAT_FONT_SIZE } from '@/core/constants';
import { useTheme } from '@/core/theme/useTheme';
import { colonsToEmoji, isSingleEmoji } from '@/model/text/emoji';
import { StyledText } from '@/ui/text/StyledText';
import { BubbleFrame, type Place } from './frames';
import { MessageReactions } from './MessageReactions';

type Written = Pick<ChatMessage, 'text'> &
  Partial<Pick<ChatMessage, 'translated' | 'snapFlirt' | 'reactions'>>;
type Props = Place & { message: Written };

/** A text in its bubble, or the thumb without one; with the reactions to it. */
export function TextBubble(props: Props) {
  const { text, reactions } = props.message;
  const Bubble = props.side === 'sent' ? SentText : ReceivedText;
  return (
    <View style={styles.yielding}>
      {isSingleEmoji(text) ? (
        <View style={styles.emoji}>
          <StyledText size={30}>{colonsToEmoji(text)}</StyledText>
        </View>
      ) : (
        <Bubble {...props} />
      )}
      {reactions && <MessageReactions reactions={reactions} />}
    </View>
  );
}

function SentText({ message: { text, snapFlirt }, ...place }: Props) {
  const { colors, sentMessageBg } = useTheme();
  return (
    <BubbleFrame {...place} color={snapFlirt ? colors.pink : sentMessageBg}>
      {snapFlirt && (
        <StyledText size={18} weight={900} align="center" color={colors.white}>
          Snap Flirt
        </StyledText>
      )}
      <StyledText size={DEFAULT_CHAT_FONT_SIZE} color={colors.white}>
        {colonsToEmoji(text)}
      </StyledText>
    </BubbleFrame>
  );
}

function ReceivedText({ message: { text, translated }, ...place }: Props) {
  const { colors, receivedMessageBg } = useTheme();
  return (
    <BubbleFrame {...place} color={receivedMessageBg}>
      <StyledText size={DEFAULT_CHAT_FONT_SIZE}>
        {colonsToEmoji(translated ? (translated.translated ?? '') : text)}
      </StyledText>
      {translated && (
        <StyledText size={14} color={colors.gray}>
          {colonsToEmoji(text)}
        </StyledText>
      )}
    </BubbleFrame>
  );
}

const styles = StyleSheet.create({
  yielding: { flexShrink: 1 },
  emoji: { minHeight: 50, justifyContent: 'center' },
});
