import { useQuery } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { GET_GROUP } from '@/api/main/groups';
import { USER } from '@/api/main/members';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { GroupAvatar } from '@/features/chat/groups/GroupAvatar';
import { getNameForUser } from '@/model/member/names';
import { Col } from '@/ui/layout/Col';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';

const PICTURE_SIZE = 100;

/** What is being shared, where the app knows it already, and how to share it. */
export function ShareHeader({ shortCode }: { shortCode: string }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [prefix, value = ''] = shortCode.split(':');
  return (
    <Col alignItems="center" paddingBottom={20}>
      {prefix === '@group' && <HeaderGroup groupId={value} />}
      {prefix === '@user' && <HeaderUser username={value} />}
      <StyledText weight={600} color={colors.blue} align="center">
        {t('Share this to your friends in a message!')}
      </StyledText>
      <StyledText size={14} color={colors.gray} align="center">
        {t(
          'You can share this to anyone you have had recent chats with. Press on them in the list below, and then press the share button in the top right corner.',
        )}
      </StyledText>
    </Col>
  );
}

function HeaderGroup({ groupId }: { groupId: string }) {
  const group = useQuery(GET_GROUP, { variables: { groupId }, fetchPolicy: 'cache-only' }).data?.getGroup;
  return group && <Named name={group.name} picture={<GroupAvatar group={group} size={PICTURE_SIZE} />} />;
}

function HeaderUser({ username }: { username: string }) {
  const user = useQuery(USER, { variables: { username }, fetchPolicy: 'cache-only' }).data?.user;
  return (
    user && <Named name={getNameForUser(user)} picture={<MemberAvatar member={user} size={PICTURE_SIZE} />} />
  );
}

function Named({ name, picture }: { name: string; picture: ReactNode }) {
  return (
    <>
      {picture}
      <StyledText size={18} weight={600} align="center">
        {name}
      </StyledText>
    </>
  );
}
