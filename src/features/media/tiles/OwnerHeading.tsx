import type { UserCardFragment } from '@/api/types';
import { getNameForUser } from '@/model/member/names';
import { Col } from '@/ui/layout/Col';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';

export type Owner = Pick<UserCardFragment, 'username' | 'profilePhoto'> &
  NonNullable<Parameters<typeof getNameForUser>[0]>;

/** The picture and the name of the member whose media follow. */
export function OwnerHeading({ user, size }: { user: Owner; size: number }) {
  return (
    <Col alignItems="center">
      <MemberAvatar member={{ profilePhoto: user.profilePhoto }} size={size} />
      <StyledText role="heading" size={18} weight={600} align="center">
        {getNameForUser(user)}
      </StyledText>
    </Col>
  );
}
