import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import HandThumbUpIcon from 'react-native-heroicons/solid/HandThumbUpIcon';
import PaperAirplaneIcon from 'react-native-heroicons/solid/PaperAirplaneIcon';
import type { Chat, ChatMember } from '@/api/types';
import { audioMessage } from '@/core/sounds';
import { useUiStore } from '@/core/stores/useUiStore';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { usePassed } from '@/core/timers';
import { AiChatCoach } from '@/features/chat/coach/AiChatCoach';
import { useChatCall } from '@/features/chat/useChatCall';
import { useSendAudio } from '@/features/chat/voice/useSendAudio';
import { emojisToColons } from '@/model/text/emoji';
import { sanitizeInput } from '@/model/text/textInput';
import { BarButton } from './BarButton';
import { ChatTools } from './ChatTools';
import { MessageField } from './MessageField';
import { useDraft } from './useDraft';

type Props = {
  chat: Chat;
  user: ChatMember | undefined;
  addUnsent: (text: string) => void;
  onFocus: () => void;
  toggleTranslation: () => void;
};

const THUMB = ':+1:';
/** Whoever taps again because a chat is slow to open has not seen the thumb that comes under the finger. */
const THUMB_SEEN_AFTER = 500;

/** The bar below the conversation. The typed text stays in here, so that a key press redraws nothing else. */
export function ChatInput({ chat, user, addUnsent, onFocus, toggleTranslation }: Props) {
  const { colors, paperBg } = useTheme();
  const [text, setText] = useDraft(chat._id);
  const [focused, setFocused] = useState(false);
  const [barHeight, setBarHeight] = useState(0);
  const { sendAudio, loading } = useSendAudio();
  const { handleVideoCall } = useChatCall(chat._id, user);
  const coaching = useUiStore('aiChatCoach');
  const thumbSeen = usePassed(THUMB_SEEN_AFTER);

  function handleSend(typed: string) {
    const message = sanitizeInput(emojisToColons(typed));
    if (!message) return;
    setText('');
    addUnsent(message);
    Keyboard.dismiss();
    audioMessage();
  }

  function handleFocus() {
    setFocused(true);
    onFocus();
  }

  return (
    <Ground color={paperBg}>
      {text !== '' && coaching && !user?.aiCoach && (
        <AiChatCoach message={text} chatId={chat._id} barHeight={barHeight} />
      )}
      <View
        onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
        style={[styles.bar, { backgroundColor: paperBg }]}
      >
        {!focused && !user?.aiCoach && (
          <ChatTools
            chat={chat}
            toggleTranslation={toggleTranslation}
            sendingAudio={loading}
            audioModalCallback={(uri) => sendAudio(uri, chat)}
            handleVideoCall={handleVideoCall}
          />
        )}
        <MessageField
          value={text}
          onChangeText={setText}
          onFocus={handleFocus}
          onBlur={() => setFocused(false)}
        />
        <BarButton
          Icon={text ? PaperAirplaneIcon : HandThumbUpIcon}
          color={colors.purple}
          label={text ? 'Send' : 'Send a thumbs up'}
          disabled={!text && !thumbSeen}
          onPress={() => handleSend(text || THUMB)}
        />
      </View>
    </Ground>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: 10, paddingHorizontal: 6 },
});
