import { StyleSheet, View } from 'react-native';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { INTERESTED_MEET_USERS } from '@/api/main/travel';
import type { Me, Meet } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { navigate } from '@/core/navigation/routes';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import type { Maybe } from '@/model/maybe';
import { meetTypeString, meetWhenString } from '@/model/member/labels';
import { getAge } from '@/model/member/names';
import { placeText } from '@/model/member/place';
import { colonsToEmoji } from '@/model/text/emoji';
import { shorten } from '@/model/text/shorten';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText, type StyledTextProps } from '@/ui/text/StyledText';
import type { MeetActions } from './useMeetActions';

type Props = MeetActions & { meet: Meet; me: Maybe<Me>; cardWidth: number; cardHeight: number };

const TEXT_CUT = 60;

const White = (props: StyledTextProps) => <StyledText color="white" shadow="black" weight={900} {...props} />;

export function MeetItem(props: Props) {
  const { meet, me, cardWidth, cardHeight } = props;
  const { t } = useLocale();
  const photo = meet.user.profilePhoto;
  return (
    <Animated.View entering={ZoomIn} style={[styles.card, { width: cardWidth, minHeight: cardHeight - 10 }]}>
      <Picture
        source={photo?.url ? { uri: photo.url } : null}
        blurhash={photo?.blurhash}
        style={styles.photo}
      />
      <View style={styles.shade} />
      <OnPicture>
        <View style={styles.head}>
          <View style={styles.facts}>
            <White size={18}>{meetWhenString(meet.when, t)}</White>
            <White weight={600}>{placeText(meet.location)}</White>
            <White size={15} weight={600}>
              {meetTypeString(meet.type, t)}
            </White>
          </View>
          {(meet.user._id === me?._id || me?.admin) && <Trash {...props} />}
        </View>
        <Idea meet={meet} />
        <View style={styles.foot}>{me && <Interest {...props} />}</View>
      </OnPicture>
    </Animated.View>
  );
}

function Trash({ meet, deletingIds, onDelete }: Props) {
  const { t } = useLocale();
  if (deletingIds.includes(meet._id)) return <Spinner size="small" color="white" />;
  return (
    <Touchable aria-label={t('Delete meet idea')} hitSlop={10} onPress={() => onDelete(meet)}>
      <TrashIcon size={24} color="white" />
    </Touchable>
  );
}

function Idea({ meet: { user, text } }: { meet: Meet }) {
  const openMember = useOpenMember();
  const age = getAge(user);
  return (
    <View style={styles.idea}>
      <Touchable aria-label={user.username} onPress={() => openMember(user)} style={styles.avatar}>
        <MemberAvatar member={user} size={80} />
      </Touchable>
      <White size={20}>
        {user.username}
        {age ? <White size={20} weight={400}>{`, ${age}`}</White> : null}
      </White>
      <White size={28}>{shorten(colonsToEmoji(text), TEXT_CUT)}</White>
    </View>
  );
}

function Interest({ meet, me, interestedInIds, onInterested }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  if (meet.user._id === me?._id) return <InterestedMembers meet={meet} />;
  if (meet.isInterested || interestedInIds.includes(meet._id)) {
    return <White size={20}>{t('You are interested in this meet idea!')}</White>;
  }
  return (
    <Button
      title={t("I'm interested!")}
      width="100%"
      gradients={[colors.pink, colors.red, colors.orange]}
      textColor={colors.white}
      onPress={() => onInterested(meet)}
    />
  );
}

function InterestedMembers({ meet: { _id, interestedCount } }: { meet: Meet }) {
  const { t } = useLocale();
  if (interestedCount < 1) return <White size={20}>{t('No one is interested in your meet idea yet')}</White>;

  const openList = () =>
    navigate('ListPeopleScreen', {
      title: '',
      gqlQuery: INTERESTED_MEET_USERS,
      queryName: 'interestedMeetUsers',
      variables: { meetId: _id },
      noPeopleTitle: t('No members are interested in your meet idea.'),
    });
  return (
    <Touchable onPress={openList}>
      <White size={20}>
        {`${interestedCount} ${t(interestedCount === 1 ? 'member is interested!' : 'members are interested!')}`}
      </White>
      <White>{t('Press to see who!')}</White>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', padding: 10, borderRadius: 12, overflow: 'hidden', backgroundColor: 'gray' },
  photo: { position: 'absolute', top: -10, right: -10, bottom: -10, left: -10 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black', opacity: 0.3 },
  head: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  facts: { flex: 1, gap: 2 },
  idea: { width: '90%', gap: 5, marginVertical: 10 },
  avatar: { alignSelf: 'flex-start' },
  foot: { minHeight: 50, justifyContent: 'flex-end' },
});
