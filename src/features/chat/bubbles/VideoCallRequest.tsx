import { StyleSheet, View } from 'react-native';
import VideoCameraIcon from 'react-native-heroicons/outline/VideoCameraIcon';
import type { ChatMember } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useChatCall } from '@/features/chat/useChatCall';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import type { Side } from './runs';

export const SentCallRequest = () => <VideoCallRequest side="sent" />;

export function ReceivedCallRequest({ chatId, sender }: { chatId: string; sender?: ChatMember }) {
  const { joinVideoCall } = useChatCall(chatId, sender);
  return (
    <Touchable onPress={joinVideoCall}>
      <VideoCallRequest side="received" />
    </Touchable>
  );
}

function VideoCallRequest({ side }: { side: Side }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const sent = side === 'sent';
  return (
    <Row wrap="nowrap" colGap={20} style={sent && styles.mirrored}>
      <ReadableIcon Icon={VideoCameraIcon} size={38} color={colors.blue} />
      <View style={styles.yielding}>
        <StyledText color={colors.blue} align={sent ? 'right' : 'left'}>
          {t(sent ? 'You sent a video call request' : 'Wants to start a video call')}
        </StyledText>
        {!sent && (
          <StyledText size={14} color={colors.gray}>
            {t('Press here to join call')}
          </StyledText>
        )}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({ mirrored: { flexDirection: 'row-reverse' }, yielding: { flexShrink: 1 } });
