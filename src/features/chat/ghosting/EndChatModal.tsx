import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import ArrowsRightLeftIcon from 'react-native-heroicons/outline/ArrowsRightLeftIcon';
import ListBulletIcon from 'react-native-heroicons/outline/ListBulletIcon';
import PencilSquareIcon from 'react-native-heroicons/outline/PencilSquareIcon';
import { CHAT, END_CHAT } from '@/api/main/chats';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { emojisToColons } from '@/model/text/emoji';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { Touchable, type TouchableProps } from '@/ui/controls/Touchable';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { type IconComponent, ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';

type Props = { chat: { _id: string } };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    EndChatModal: Props;
  }
}

const suggestions: [TextKey, ...TextKey[]] = [
  'It was fun talking to you, but I do not wish to continue this chat. Best of luck to you in the future!',
  "Hey, you seem like a really great catch, but I don't feel it's working between us. I respect your time and just wanted to be honest. Warm regards and take care.",
  "Hi, it's been cool getting to know you, but I've decided to take a break from dating and don't want to waste your time or be dishonest. Best of luck with everything.",
  "Thanks for the chat, but I don't think we're a good match. Best of luck to you!",
  "I'm sorry, but I don't think we're a good match. Best of luck to you!",
  "I have found interests elsewhere and I don't think I can continue this chat. Best of luck to you!",
  'I will end this chat now. Best of luck to you!',
];

/** The member's own words if there are any, else a suggestion, in the app's language or in English. */
function useGoodbye() {
  const { t } = useLocale();
  const [suggestion, setSuggestion] = useState(suggestions[0]);
  const [ownText, setOwnText] = useState('');
  const [translated, setTranslated] = useState(true);

  function take(choice: TextKey) {
    setSuggestion(choice);
    setOwnText('');
  }

  return {
    text: ownText || (translated ? t(suggestion) : suggestion),
    isOwn: ownText !== '',
    translated,
    choose: () => chooseFrom(t('Options'), suggestions, (choice) => t(choice), take),
    flipTranslation: () => setTranslated(!translated),
    write: () => openModal('EndChatMessageModal', { callback: (text) => setOwnText(text.trim()) }),
  };
}

export function EndChatModal({ chat }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const track = useTrack();
  const close = useClose();
  const goodbye = useGoodbye();
  const [endChat, ending] = useAction(END_CHAT, {
    refetch: [CHAT],
    onSuccess() {
      track('chat_ended');
      close();
    },
  });

  return (
    <PaperModal>
      <Col padding={5} style={styles.yielding}>
        <DialogTitle>{t('End Chat')}</DialogTitle>
        <ScrollView persistentScrollbar style={styles.scroller} contentContainerStyle={styles.rows}>
          <StyledText>{t('Are you sure you want to end this chat?')}</StyledText>
          <StyledText>
            {t(
              'To end the chat you must let the other person know by adding a message. You can write your own or use one of the suggestions below.',
            )}
          </StyledText>
          <GoodbyeTools {...goodbye} />
          <StyledText color={colors.blue} fontStyle="italic">
            {goodbye.text}
          </StyledText>
        </ScrollView>
        <Row width="100%" justifyContent="center" style={styles.foot}>
          <Button
            kind="primary"
            title={t('End Chat')}
            width="100%"
            loading={ending}
            onPress={() => endChat({ chatId: chat._id, message: emojisToColons(goodbye.text) })}
          />
        </Row>
      </Col>
    </PaperModal>
  );
}

function GoodbyeTools({ isOwn, translated, choose, flipTranslation, write }: ReturnType<typeof useGoodbye>) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row wrap="nowrap" colGap={0}>
      <StyledText weight={600} style={styles.label}>{`${t('Message')}:`}</StyledText>
      <Tool aria-label={t('Suggestions')} Icon={ListBulletIcon} color={colors.blue} onPress={choose} />
      {!isOwn && (
        <Tool
          role="checkbox"
          aria-label={t('Translate')}
          aria-checked={translated}
          Icon={ArrowsRightLeftIcon}
          color={translated ? colors.primary : colors.gray}
          onPress={flipTranslation}
        />
      )}
      <Tool aria-label={t('Write a message')} Icon={PencilSquareIcon} color={colors.green} onPress={write} />
    </Row>
  );
}

function Tool({ Icon, color, ...touch }: TouchableProps & { Icon: IconComponent; color: string }) {
  return (
    <Touchable {...touch} style={styles.tool}>
      <ReadableIcon Icon={Icon} size={24} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  yielding: { flexShrink: 1 },
  scroller: { width: '100%', flexGrow: 0 },
  rows: { gap: 8 },
  label: { flex: 1 },
  tool: { padding: 10, borderRadius: 22, outlineOffset: -2 },
  foot: { minHeight: 44, alignContent: 'center' },
});
