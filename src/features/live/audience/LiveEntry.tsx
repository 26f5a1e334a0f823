import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LiveComment, UserListFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { GiftImage } from '@/features/live/GiftImage';
import { tooltipDateFormatted } from '@/model/dates';
import { getNameForUser } from '@/model/member/names';
import { colonsToEmoji } from '@/model/text/emoji';
import { Touchable } from '@/ui/controls/Touchable';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';

/** An entry that has its member. No other is drawn. */
export type SignedComment = LiveComment & { user: UserListFragment };

export const isSigned = (entry: LiveComment): entry is SignedComment => Boolean(entry.user);

export const OVER_VIDEO = { color: 'white', shadow: 'rgba(0, 0, 0, 0.7)' };

/** So that a long comment leaves room for the others. */
const LINES_OVER_VIDEO = 8;

type LineProps = { member: UserListFragment; onPress?: () => void; children: ReactNode };

/** A member's picture, and something beside it. */
export function MemberLine({ member, onPress, children }: LineProps) {
  const Line = onPress ? Touchable : View;
  return (
    <Line onPress={onPress} style={styles.line}>
      <MemberAvatar member={member} size={40} />
      <View style={styles.beside}>{children}</View>
    </Line>
  );
}

type Props = {
  entry: SignedComment;
  /** As in a list on the theme's ground. Without it the entry is written for the video. */
  showDate?: boolean;
  onPress?: () => void;
};

const notes = {
  Joined: { text: 'Joined LIVE', color: 'pink' },
  Left: { text: 'Left LIVE', color: 'gray' },
} as const;

/** A comment, a gift, or the note that somebody has come or gone. */
export function LiveEntry({ entry, showDate, onPress }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { user, created, gift, status, comment } = entry;
  const ink = showDate ? undefined : OVER_VIDEO;
  const note = status && notes[status];
  return (
    <MemberLine member={user} onPress={onPress}>
      <StyledText {...ink} weight={600} numberOfLines={1}>
        {getNameForUser(user)}
      </StyledText>
      {showDate && (
        <StyledText size={14} color={colors.gray}>
          {tooltipDateFormatted(created)}
        </StyledText>
      )}
      {gift ? (
        <GiftImage gift={gift} size={30} />
      ) : (
        <StyledText
          {...ink}
          color={note ? colors[note.color] : ink?.color}
          numberOfLines={showDate ? undefined : LINES_OVER_VIDEO}
        >
          {note ? t(note.text) : colonsToEmoji(comment ?? '')}
        </StyledText>
      )}
    </MemberLine>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10 },
  beside: { flexShrink: 1, gap: 3, justifyContent: 'center' },
});
