import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserListFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTheme } from '@/core/theme/useTheme';
import type { Coordinates } from '@/model/member/distances';
import { appendTextString, getNameForUser } from '@/model/member/names';
import { Touchable } from '@/ui/controls/Touchable';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { agoText, distanceFromYou } from './giftTexts';

type Props = {
  member: UserListFragment;
  direction: 'From' | 'To';
  created: string;
  ownPosition: Coordinates;
  distanceColor: string;
  /** The gift itself, beside the member. */
  children: ReactNode;
};

export function GiftCard({ member, direction, created, ownPosition, distanceColor, children }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const openMember = useOpenMember();
  const location = member.profile?.location;
  const place = appendTextString(location?.city, location?.country, ',');
  const distance = distanceFromYou(ownPosition, location?.geo?.coordinates, t);

  return (
    <Paper style={styles.card}>
      <Touchable onPress={() => openMember(member)} style={styles.member}>
        <MemberAvatar member={member} size={50} />
        <View style={styles.lines}>
          <StyledText size={15} weight={600}>
            {`${t(direction)}: ${getNameForUser(member)}`}
            <StyledText size={12} color={colors.gray}>{` · ${agoText(created, t)}`}</StyledText>
          </StyledText>
          {place ? <StyledText size={13}>{place}</StyledText> : null}
          {distance ? (
            <StyledText size={13} color={distanceColor}>
              {distance}
            </StyledText>
          ) : null}
        </View>
      </Touchable>
      {children}
    </Paper>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 6 },
  member: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 10 },
  lines: { flex: 1, gap: 2 },
});
