import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import CheckIcon from 'react-native-heroicons/outline/CheckIcon';
import BellIcon from 'react-native-heroicons/solid/BellIcon';
import { READ_NOTIFICATION } from '@/api/main/notifications';
import type { Notif } from '@/api/types';
import { TALVOREN_ICON_URL } from '@/core/addresses';
import { changeRecord } from '@/core/client/changeRecord';
import { runAction } from '@/core/client/useAction';
import { NOTIF_ITEM_FONT_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { appLogger } from '@/device/log';
import { timeSinceString } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { getNameForUser } from '@/model/member/names';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Avatar } from '@/ui/pictures/Avatar';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';

const AVATAR_SIZE = 60;
const MARK_SIZE = 20;

type Props = { notif: Notif; lines: Maybe<string>[]; onPress: () => void };

function markRead(client: ApolloClient, notif: Notif) {
  void runAction(
    client,
    READ_NOTIFICATION,
    { notificationId: notif._id },
    {
      onSuccess: () => changeRecord(client, notif, { read: true }),
      // The member is on the way elsewhere, and the item stays unread.
      onError: (error) => appLogger.debug('Could not mark a notification as read', error),
    },
  );
}

/** What every item of the list looks like. A press marks it as read, and doesn't wait for that. */
export function NotifFrame({ notif, lines, onPress }: Props) {
  const client = useApolloClient();
  const { t } = useLocale();
  const { colors } = useTheme();
  const { user, read, created } = notif;
  const weight = read ? 400 : 700;

  function press() {
    markRead(client, notif);
    onPress();
  }

  return (
    <PaperTouch borderRadius={0} style={styles.card} onPress={press}>
      {user ? (
        <MemberAvatar member={user} size={AVATAR_SIZE} />
      ) : (
        <Avatar imageUrl={TALVOREN_ICON_URL} defaultAsset="profile.png" size={AVATAR_SIZE} />
      )}
      <View style={styles.lines}>
        {user && (
          <StyledText size={NOTIF_ITEM_FONT_SIZE} weight={600}>
            {`${getNameForUser(user)} [${user.username}]`}
          </StyledText>
        )}
        {lines.filter(Boolean).map((line, place) => (
          <StyledText
            key={place}
            size={NOTIF_ITEM_FONT_SIZE - 1}
            weight={weight}
            color={read ? undefined : colors.primary}
          >
            {line}
          </StyledText>
        ))}
        <StyledText size={NOTIF_ITEM_FONT_SIZE - 2} weight={weight} color={colors.gray}>
          {timeSinceString(created)}
        </StyledText>
      </View>
      <View role="img" aria-label={t(read ? 'Read' : 'Unread')}>
        {read ? (
          <ReadableIcon Icon={CheckIcon} size={MARK_SIZE} color={colors.gray} />
        ) : (
          <ReadableIcon Icon={BellIcon} size={MARK_SIZE} color={colors.primary} />
        )}
      </View>
    </PaperTouch>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  lines: { flex: 1, gap: 2 },
});
