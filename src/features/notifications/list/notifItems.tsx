import type { ComponentType } from 'react';
import type { NotificationType } from '@/api/enums';
import type { Notif } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { navigate } from '@/core/navigation/routes';
import { getShortName } from '@/model/member/names';
import { colonsToEmoji } from '@/model/text/emoji';
import { translateIfKnown } from '@/model/translate';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { NotifFrame } from './NotifFrame';
import { useFollowActionUrl } from './useFollowActionUrl';

type Props = { notif: Notif };

const MISSING_USER = 'Missing user in notification error.';

function MessageReactItem({ notif }: Props) {
  const { t } = useLocale();
  const { user, messageReaction } = notif;
  if (!messageReaction) return <ErrorAlert error="Missing messageReaction in notification error." />;
  if (!user) return <ErrorAlert error={MISSING_USER} />;

  const name = user.profile?.firstName || user.username;
  const line = `${name} ${t('reacted')} ${colonsToEmoji(messageReaction.reaction)} ${t('to your message')}.`;
  return (
    <NotifFrame notif={notif} lines={[line]} onPress={() => navigate('ChatScreen', { userId: user._id })} />
  );
}

function PrivatePhotoAccessItem({ notif }: Props) {
  const { t } = useLocale();
  const openMember = useOpenMember();
  const { user } = notif;
  if (!user) return <ErrorAlert error={MISSING_USER} />;

  const line = `${getShortName(user)} ${t('granted you access to private photos!')}`;
  return <NotifFrame notif={notif} lines={[line]} onPress={() => openMember(user)} />;
}

function StandardNotificationItem({ notif }: Props) {
  const { t } = useLocale();
  const follow = useFollowActionUrl();
  const lines = [notif.title, notif.message].map((line) => line && translateIfKnown(t, line));
  return <NotifFrame notif={notif} lines={lines} onPress={() => follow(notif)} />;
}

/** A notification of any other type is not listed. */
export const notifItems: Partial<Record<NotificationType, ComponentType<Props>>> = {
  MESSAGE_REACTION: MessageReactItem,
  PRIVATE_PHOTOS_ACCESS: PrivatePhotoAccessItem,
  STANDARD: StandardNotificationItem,
  GIFT: StandardNotificationItem,
  MATCH: StandardNotificationItem,
};
