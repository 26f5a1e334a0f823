import { StyleSheet } from 'react-native';
import type { UserCardFragment } from '@/api/types';
import type { Maybe } from '@/model/maybe';
import { getNameForUser } from '@/model/member/names';
import { Touchable } from '@/ui/controls/Touchable';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Tick } from '@/ui/icons/Tick';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';

type Props = { member: Maybe<UserCardFragment>; chosen: boolean; disabled: boolean; onPress: () => void };

export function ContactRow({ member, chosen, ...press }: Props) {
  if (!member) return <ErrorAlert error="Could not find user in members..." />;

  return (
    <Touchable role="checkbox" aria-checked={chosen} style={styles.row} {...press}>
      <MemberAvatar member={member} size={60} />
      <StyledText weight={600} style={styles.name}>
        {getNameForUser(member)}
      </StyledText>
      <Tick on={chosen} size={24} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 5 },
  name: { flex: 1 },
});
