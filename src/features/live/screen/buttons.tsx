import { StyleSheet, View } from 'react-native';
import ChatBubbleIcon from 'react-native-heroicons/solid/ChatBubbleLeftRightIcon';
import CurrencyDollarIcon from 'react-native-heroicons/solid/CurrencyDollarIcon';
import UsersIcon from 'react-native-heroicons/solid/UsersIcon';
import type { LiveGift } from '@/api/enums';
import type { User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useOpenMember } from '@/core/members/useOpenMember';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { OVER_VIDEO } from '@/features/live/audience/LiveEntry';
import { GiftImage } from '@/features/live/GiftImage';
import { liveGifts } from '@/features/live/gifts';
import { numberToShortString } from '@/model/counts';
import { getNameForUser } from '@/model/member/names';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';

/** A stream is named by its host. */
type InStream = { userId: string };

const OFFERED: LiveGift[] = ['Rose', 'Heart', 'Diamond'];

export function Streamer({ streamer }: { streamer: User }) {
  const openMember = useOpenMember();
  return (
    <Touchable onPress={() => openMember(streamer, { allowChat: true })} style={styles.streamer}>
      <MemberAvatar member={streamer} size={60} />
      <StyledText {...OVER_VIDEO} size={18} weight={900} numberOfLines={1} style={styles.yielding}>
        {getNameForUser(streamer)}
      </StyledText>
    </Touchable>
  );
}

export function ViewerCount({ userId, count }: InStream & { count: number }) {
  const { t } = useLocale();
  const shown = numberToShortString(count);
  return (
    <Touchable
      aria-label={`${t('Current LIVE viewers')}: ${shown}`}
      hitSlop={8}
      onPress={() => navigate('LiveViewersScreen', { userId })}
      style={[styles.line, styles.pill]}
    >
      <UsersIcon size={20} color="white" />
      <StyledText weight={600} color="white">
        {shown}
      </StyledText>
    </Touchable>
  );
}

export function GiftOffers({ userId }: InStream) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View style={styles.offers}>
      <StyledText {...OVER_VIDEO} weight={900}>
        {t('Send gift')}
      </StyledText>
      <View style={styles.line}>
        {OFFERED.map((gift) => (
          <Touchable
            key={gift}
            aria-label={t(liveGifts[gift].title)}
            onPress={() => openModal('LiveGiftModal', { userId, gift })}
            style={styles.offer}
          >
            <GiftImage gift={gift} size={40} />
            <View style={styles.price}>
              <ReadableIcon Icon={CurrencyDollarIcon} size={14} color={colors.orange} />
              <StyledText {...OVER_VIDEO} size={12} weight={600}>
                {liveGifts[gift].price}
              </StyledText>
            </View>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

export function AddComment({ userId }: InStream) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const me = useMe();

  function write() {
    if (me?.profilePhotoUploadId) openModal('LiveCommentModal', { userId });
    else showToast('You need to set a profile photo to add comments.', 'error');
  }

  return (
    <Button title={t('Add comment')} buttonColor={colors.pink} textColor={colors.white} onPress={write} />
  );
}

export function AllComments() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable
      hitSlop={10}
      onPress={() => navigate('LiveCommentsScreen')}
      style={[styles.line, styles.yielding]}
    >
      <ReadableIcon Icon={ChatBubbleIcon} size={24} color={colors.pink} />
      <StyledText {...OVER_VIDEO} weight={600} style={styles.yielding}>
        {t('All comments')}
      </StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  streamer: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  yielding: { flexShrink: 1 },
  pill: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  // Shaded, since the picture behind it may be bright.
  offers: {
    alignItems: 'center',
    gap: 6,
    padding: 8,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  offer: { alignItems: 'center', gap: 2 },
  price: { flexDirection: 'row', alignItems: 'center' },
});
