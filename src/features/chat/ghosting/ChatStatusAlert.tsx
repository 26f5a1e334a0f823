import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import type { Maybe } from '@/model/maybe';
import type { TextKey } from '@/model/translate';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { type ChatState, chatState, endedText } from './chatState';
import { EndedButtons, GhostedButtons, GhostingButtons, type StatusProps } from './statusButtons';
import { useGhostingStore } from './useGhostingStore';

type Notice = { title: TextKey; texts: TextKey[]; buttons?: (props: StatusProps) => ReactNode };

const notices: Record<ChatState, Notice> = {
  reported: {
    title: 'You were reported for ghosting!',
    texts: [
      'You have been reported for ghosting in this chat. Ghosting is when you stop responding to messages without giving any reason. This is generally considered rude behaviour.',
      'To rectify this, you need to end or continue the chat.',
    ],
    buttons: (props) => <GhostingButtons {...props} urgent />,
  },
  reporter: {
    title: 'You sent a ghosting report',
    texts: ['You have reported the other person for ghosting.'],
  },
  beingGhosted: {
    title: 'Are you being ghosted?',
    texts: [
      'You have not received a response for a very long time. This might be considered as ghosting. If you feel like you are being ghosted by the other person you may report this here.',
    ],
    buttons: (props) => <GhostedButtons {...props} />,
  },
  maybeGhosting: {
    title: 'Ghosting?',
    texts: [
      'You have not responded for a long time. This might be considered as ghosting. If you do not wish to continue this conversation, you should end the chat, otherwise you may risk to be reported for ghosting. Or you could respond to the other person now.',
    ],
    buttons: (props) => <GhostingButtons {...props} />,
  },
  ended: {
    title: 'Chat ended',
    texts: [
      'You can no longer send messages in this chat. You can still report and block the other person if you feel like they did something wrong.',
    ],
    buttons: (props) => <EndedButtons {...props} />,
  },
};

type Props = { chat: Maybe<StatusProps['chat']>; showOptions: () => void };

/** The red banner above the messages of a chat that has ended or gone silent. */
export function ChatStatusAlert({ chat, showOptions }: Props) {
  const meId = useMe()?._id;
  const ignoredChatIds = useGhostingStore('ignoredChatIds');
  if (!chat || !meId) return null;

  const ignored = ignoredChatIds.includes(chat._id);
  const state = chatState(chat, { meId, ignored }, ['beingGhosted', 'maybeGhosting']);
  return state && <Banner key={state} state={state} chat={chat} meId={meId} showOptions={showOptions} />;
}

function Banner({ state, ...status }: StatusProps & { state: ChatState }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { title, texts, buttons } = notices[state];
  const ended = state === 'ended';
  return (
    <Animated.View entering={ZoomIn} exiting={ZoomOut} style={[styles.box, { backgroundColor: colors.red }]}>
      <Ground color={colors.red}>
        <StyledText role="heading" size={18} weight={600} color={colors.white}>
          {t(title)}
        </StyledText>
        {ended && <StyledText color={colors.orange}>{endedText(status.chat, status.meId, t)}</StyledText>}
        {texts.map((text) => (
          <StyledText key={text} size={ended ? 14 : 16} color={colors.white}>
            {t(text)}
          </StyledText>
        ))}
        {buttons && (
          <Row justifyContent="flex-end" colGap={10}>
            {buttons(status)}
          </Row>
        )}
      </Ground>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '90%',
    alignSelf: 'center',
    marginVertical: 10,
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 10,
  },
});
