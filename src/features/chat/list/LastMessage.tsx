import { StyleSheet } from 'react-native';
import MicrophoneIcon from 'react-native-heroicons/outline/MicrophoneIcon';
import PhotoIcon from 'react-native-heroicons/outline/PhotoIcon';
import VideoCameraIcon from 'react-native-heroicons/outline/VideoCameraIcon';
import type { ChatListItem } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import {
  getCustomMessageIcon,
  getCustomMessageText,
  messageIsCustom,
} from '@/features/chat/shareCodes/shareCodes';
import { timeSinceString } from '@/model/dates';
import { colonsToEmoji } from '@/model/text/emoji';
import { getShortString } from '@/model/text/shorten';
import { translateIfKnown } from '@/model/translate';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

type Props = { message: NonNullable<ChatListItem['lastMessage']>; own: boolean; unread: boolean };

const ICON_SIZE = 18;
const TEXT_SIZE = 13;
const MAX_LENGTH = 50;

/** A chat's last message in a line. */
export function LastMessage({ message, own, unread }: Props) {
  const { t } = useLocale();
  const theme = useTheme();
  const { colors } = theme;
  const { text, videoCallRequest } = message;
  const [attachment] = message.attachments;
  const prefix = own ? `${t('You')}: ` : '';
  const time = ` · ${timeSinceString(message.created)}`;
  const emphasis = unread ? ({ weight: 600, color: colors.primary } as const) : undefined;

  function inPlaceOfText() {
    const glyph = { size: ICON_SIZE, color: colors.blue };
    if (videoCallRequest) {
      return {
        icon: <VideoCameraIcon {...glyph} />,
        label: t(own ? 'Video call request' : 'Wants to start a video call'),
      };
    }
    if (attachment) {
      const Icon = attachment.contentType === 'audio/mp4' ? MicrophoneIcon : PhotoIcon;
      return { icon: <Icon {...glyph} />, label: time.trim(), look: emphasis };
    }
    if (messageIsCustom(text)) {
      return {
        icon: getCustomMessageIcon(text, theme),
        label: translateIfKnown(t, getCustomMessageText(text)),
        look: emphasis,
      };
    }
  }

  const item = inPlaceOfText();
  if (item) {
    return (
      <Row wrap="nowrap" colGap={4}>
        {own && <StyledText size={TEXT_SIZE}>{prefix.trim()}</StyledText>}
        {item.icon}
        <StyledText size={TEXT_SIZE} style={styles.label} {...item.look}>
          {item.label}
        </StyledText>
      </Row>
    );
  }
  return (
    <StyledText size={TEXT_SIZE} numberOfLines={2} color={colors.gray} {...emphasis}>
      {message.snapFlirt && (
        <StyledText size={TEXT_SIZE} weight={900} color={colors.pink}>{`${t('Snap Flirt')} `}</StyledText>
      )}
      {getShortString(colonsToEmoji(prefix + text), MAX_LENGTH) + time}
    </StyledText>
  );
}

const styles = StyleSheet.create({ label: { flexShrink: 1 } });
