import type { ChatMember } from '@/api/types';
import { getNameForUser } from '@/model/member/names';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';
import { PartnerPicture } from './PartnerAvatar';

/** The other member's portrait, above a conversation that has hardly begun. */
export function NoMessages({ user }: { user: ChatMember }) {
  return (
    <Col alignItems="center" rowGap={10} paddingTop={50} paddingBottom={20}>
      <PartnerPicture user={user} size={180} borderWidth={4} />
      <StyledText size={18} weight={600} align="center">
        {getNameForUser(user)}
      </StyledText>
    </Col>
  );
}
