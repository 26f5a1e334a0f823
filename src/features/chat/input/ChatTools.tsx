import type { ReactNode } from 'react';
import ArrowsRightLeftIcon from 'react-native-heroicons/outline/ArrowsRightLeftIcon';
import MicrophoneIcon from 'react-native-heroicons/outline/MicrophoneIcon';
import PhoneArrowUpRightIcon from 'react-native-heroicons/outline/PhoneArrowUpRightIcon';
import PhotoIcon from 'react-native-heroicons/outline/PhotoIcon';
import Animated, { FadeInLeft } from 'react-native-reanimated';
import type { Chat } from '@/api/types';
import { openModal } from '@/core/navigation/dialogs';
import { audioClick3 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { failedFile } from '@/features/media/upload/unsentFiles';
import { Spinner } from '@/ui/feedback/Spinner';
import { BarButton, barPlace } from './BarButton';

type Props = {
  chat: Chat;
  toggleTranslation: () => void;
  sendingAudio: boolean;
  audioModalCallback: (uri: string) => Promise<boolean | undefined>;
  handleVideoCall: () => void;
};

/** The buttons to the left of the field. */
export function ChatTools({
  chat,
  toggleTranslation,
  sendingAudio,
  audioModalCallback,
  handleVideoCall,
}: Props) {
  const { colors } = useTheme();

  function handleAttachment() {
    audioClick3();
    openModal('MessageAttachmentModal', { chat });
  }

  function handleVoice() {
    const unsent = failedFile('voiceMessage', { chatId: chat._id })?.media.uri;
    openModal('AudioModal', { chat, unsent, callback: audioModalCallback });
    audioClick3();
  }

  return (
    <>
      <Tool delay={300}>
        <BarButton
          Icon={ArrowsRightLeftIcon}
          color={colors.purple}
          label="Translation"
          onPress={toggleTranslation}
        />
      </Tool>
      <Tool delay={200}>
        <BarButton Icon={PhotoIcon} color={colors.pink} label="Photo or video" onPress={handleAttachment} />
      </Tool>
      <Tool delay={100}>
        {sendingAudio ? (
          <Spinner size="small" />
        ) : (
          <BarButton Icon={MicrophoneIcon} color={colors.gray} label="Voice message" onPress={handleVoice} />
        )}
      </Tool>
      <Tool delay={0}>
        <BarButton
          Icon={PhoneArrowUpRightIcon}
          color={colors.green}
          label="Video call"
          onPress={handleVideoCall}
        />
      </Tool>
    </>
  );
}

function Tool({ delay, children }: { delay: number; children: ReactNode }) {
  return (
    <Animated.View entering={FadeInLeft.delay(delay)} style={barPlace}>
      {children}
    </Animated.View>
  );
}
