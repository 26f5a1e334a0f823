import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft, FadeInRight } from 'react-native-reanimated';
import type { ChatMember, ChatMessage } from '@/api/types';
import { AttachmentThumbnail } from '@/features/chat/attachments/AttachmentThumbnail';
import { ShareBubble } from '@/features/chat/shareCodes/ShareBubble';
import { AudioPlayer } from '@/features/media/audio/AudioPlayer';
import { type ContentKind, contentKind } from './contentKind';
import { BubbleFrame, type Place } from './frames';
import type { Side } from './runs';
import { TextBubble } from './TextBubble';
import { ReceivedCallRequest, SentCallRequest } from './VideoCallRequest';

type Props = Place & { message: ChatMessage; sender?: ChatMember };

function FromItsSide({ side, children }: { side: Side; children: ReactNode }) {
  return (
    <Animated.View style={styles.card} entering={side === 'sent' ? FadeInRight : FadeInLeft}>
      {children}
    </Animated.View>
  );
}

const Voice = ({ side, message }: Props) => (
  <FromItsSide side={side}>
    <AudioPlayer key={message._id} url={message.attachments[0]?.url ?? ''} />
  </FromItsSide>
);

function Attachment({ side, messageOrderType, message }: Props) {
  const [attachment] = message.attachments;
  return (
    <BubbleFrame side={side} messageOrderType={messageOrderType}>
      {attachment && (
        <AttachmentThumbnail attachment={attachment} messageId={message._id} sent={side === 'sent'} />
      )}
    </BubbleFrame>
  );
}

const Share = ({ side, message, sender }: Props) => (
  <View style={styles.card}>
    <ShareBubble text={message.text} sent={side === 'sent'} senderUsername={sender?.username} />
  </View>
);

const Call = ({ side, message, sender }: Props) => (
  <FromItsSide side={side}>
    {side === 'sent' ? <SentCallRequest /> : <ReceivedCallRequest chatId={message.chatId} sender={sender} />}
  </FromItsSide>
);

const contents: Record<ContentKind, ComponentType<Props>> = {
  text: TextBubble,
  voice: Voice,
  attachment: Attachment,
  call: Call,
  share: Share,
};

/** What a message says or shows, the same on both sides. */
export function MessageContent(props: Props) {
  const Content = contents[contentKind(props.message)];
  return <Content {...props} />;
}

const styles = StyleSheet.create({ card: { flexShrink: 1, padding: 6 } });
