import { ZoomIn } from 'react-native-reanimated';
import type { Interest } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { verbPhrase } from '@/core/language/verbPhrase';
import { useProfile } from '@/core/members/useProfile';
import { openArea } from '@/core/navigation/areas';
import { useOneAtATime } from '@/core/useOneAtATime';
import { addingTo } from '@/features/profile/profileLists';
import { useUpdateProfile } from '@/features/profile/useUpdateProfile';
import { ReanimatedButton } from '@/ui/controls/Button';
import { Spinner } from '@/ui/feedback/Spinner';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

export type ListHeaderType = 'Voice' | 'Interest';

type Props = { type?: ListHeaderType; interest?: Interest; title: string };

/** Above a list: invites the member to be one of those it shows. */
export function ListHeader({ type, interest, title }: Props) {
  if (type === 'Voice') return <ListHeaderVoice />;
  return type === 'Interest' && interest && <ListHeaderInterest interest={interest} title={title} />;
}

function ListHeaderVoice() {
  const { t } = useLocale();
  const openEditor = () => openArea('menu', 'MyProfile');
  return <Invitation text={t('Get more engagement!')} action={t('Add your voice')} onPress={openEditor} />;
}

function ListHeaderInterest({ interest, title }: { interest: Interest; title: string }) {
  const { t } = useLocale();
  const { profile } = useProfile();
  const [updateProfile] = useUpdateProfile();
  const [attempt, joining] = useOneAtATime();
  if (!profile || profile.interests?.includes(interest)) return null;

  const join = () => updateProfile(addingTo('interests', interest));
  return (
    <Invitation
      text={t("You don't share this interest")}
      action={verbPhrase(t, 'Join', title)}
      busy={joining}
      onPress={() => attempt(join)}
    />
  );
}

type InvitationProps = { text: string; action: string; busy?: boolean; onPress: () => void };

function Invitation({ text, action, busy, onPress }: InvitationProps) {
  return (
    <Paper rowGap={10} marginBottom={15}>
      <StyledText weight={600}>{text}</StyledText>
      {busy ? (
        <Spinner />
      ) : (
        <ReanimatedButton kind="accent" entering={ZoomIn.delay(300)} title={action} onPress={onPress} />
      )}
    </Paper>
  );
}
