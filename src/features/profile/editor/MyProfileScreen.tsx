import { useApolloClient } from '@apollo/client/react';
import { ME, ME_PROFILE } from '@/api/main/me';
import type { Me } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useProfile } from '@/core/members/useProfile';
import { useUpdateProfile } from '@/features/profile/useUpdateProfile';
import { getMeName } from '@/model/member/names';
import { Pending } from '@/ui/feedback/Pending';
import { Spinner } from '@/ui/feedback/Spinner';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { EditorLinks } from './EditorLinks';
import { FieldsGroup } from './FieldsGroup';
import { FilterNote } from './FilterNote';
import { ListGroup } from './ListGroup';
import { DescriptionGroup, HereToGroup, LocationGroup, NameGroup } from './textGroups';
import { VoiceGroup } from './VoiceGroup';

declare module '@/core/navigation/routes' {
  interface Routes {
    MyProfile: undefined;
  }
}

/** The editor of the own profile. Each change is sent by itself, and shows once the server has it. */
export function MyProfileScreen() {
  const client = useApolloClient();
  const { me, error: meError } = useMeQuery();
  const { profile, error } = useProfile();
  const [performUpdate, updating] = useUpdateProfile();

  useHeader({ right: me && <HeaderRight me={me} updating={updating} /> });

  if (!me || !profile) {
    return <Pending error={error ?? meError} onRetry={() => refetchLive(client, [ME, ME_PROFILE])} />;
  }

  const name = getMeName(profile, me.username, me.admin);
  const editing = { profile, performUpdate };
  return (
    <ScrollScreen>
      <EditorLinks me={me} name={name} />
      <NameGroup profile={profile} name={name} />
      <HereToGroup {...editing} />
      <ListGroup {...editing} list="lookingFor">
        <FilterNote />
      </ListGroup>
      <VoiceGroup />
      <DescriptionGroup {...editing} />
      <LocationGroup profile={profile} />
      <FieldsGroup {...editing} title="Appearance" group="appearance" />
      <FieldsGroup {...editing} title="Personal info" group="personal" />
      <ListGroup {...editing} list="personality" />
      <ListGroup {...editing} list="interests" />
      <ListGroup {...editing} list="languages" />
    </ScrollScreen>
  );
}

function HeaderRight({ me, updating }: { me: Me; updating: boolean }) {
  const { t } = useLocale();
  const openMember = useOpenMember();
  return (
    <Row wrap="nowrap" colGap={6}>
      {updating && <Spinner size="small" />}
      <HeaderIcon type={HeaderIconType.Eye} label={t('View my profile')} onPress={() => openMember(me)} />
    </Row>
  );
}
