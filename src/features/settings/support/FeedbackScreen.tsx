import { useRef, useState } from 'react';
import { Keyboard, type ScrollView } from 'react-native';
import ChatBubbleLeftIcon from 'react-native-heroicons/outline/ChatBubbleLeftIcon';
import PencilSquareIcon from 'react-native-heroicons/outline/PencilSquareIcon';
import { FeedbackType } from '@/api/enums';
import { SEND_FEEDBACK } from '@/api/main/me';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { navigate } from '@/core/navigation/routes';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { settings } from '@/device/settings';
import { MessageForm } from '@/features/moderation/report/MessageForm';
import { chipEnumAsString } from '@/model/member/labels';
import { Touchable } from '@/ui/controls/Touchable';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { LinkRow } from '@/ui/lists/LinkList';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { DeleteAccountRow } from './DeleteAccountRow';

declare module '@/core/navigation/routes' {
  interface Routes {
    FeedbackScreen: undefined;
  }
}

const openSupportChat = () => navigate('ChatScreen', { userId: settings.SUPPORT_MEMBER_ID });

export function FeedbackScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const track = useTrack();
  const close = useClose();
  const page = useRef<ScrollView>(null);
  const [type, setType] = useState<FeedbackType>('FEEDBACK');
  const [sendFeedback, sending] = useAction(SEND_FEEDBACK, {
    success: 'Thank you for your feedback!',
    logAs: 'sendFeedback error: ',
    onSuccess() {
      close();
      track('feedback_sent', { feedbackType: type });
    },
  });
  const request = t('Type your message here');

  return (
    <ScrollScreen ref={page}>
      <StyledText>
        {t('Here you can send feedback to the developers, report bugs, or request new features.')}
      </StyledText>
      <TypeChooser type={type} onChoice={setType} />
      <MessageForm
        name={request}
        sending={sending}
        field={{ label: request, autoFocus: true, onContentSizeChange: () => page.current?.scrollToEnd() }}
        whenEmpty="You must write a message to send feedback."
        onAttempt={() => Keyboard.dismiss()}
        onSend={(message) => void sendFeedback({ type, message })}
      />
      <StyledText align="center">{t('Other options')}</StyledText>
      <LinkRow
        title="Support Chat"
        Icon={ChatBubbleLeftIcon}
        iconColor={colors.pink}
        onPress={openSupportChat}
      />
      <DeleteAccountRow />
    </ScrollScreen>
  );
}

function TypeChooser({ type, onChoice }: { type: FeedbackType; onChoice: (type: FeedbackType) => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const title = t('Type of feedback');
  const label = (value: FeedbackType) => chipEnumAsString(value, t);

  function choose() {
    Keyboard.dismiss();
    chooseFrom(title, Object.values(FeedbackType), label, onChoice);
  }

  return (
    <Paper padding={15} rowGap={4} alignItems="stretch">
      <Row wrap="nowrap" justifyContent="space-between">
        <StyledText weight={600}>{title}</StyledText>
        <Touchable aria-label={title} hitSlop={12} onPress={choose}>
          <ReadableIcon Icon={PencilSquareIcon} size={24} color={colors.green} />
        </Touchable>
      </Row>
      <StyledText>{label(type)}</StyledText>
    </Paper>
  );
}
