import type { Chat, Me } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openArea } from '@/core/navigation/areas';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { StyledAlert } from '@/ui/feedback/StyledAlert';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { StyledText } from '@/ui/text/StyledText';

function activate() {
  openArea('menu');
  navigate('MyAccountScreen');
}

const uploadPhoto = () => openModal('PhotoModal', { type: 'profile' });

/** What stands in place of the conversation, if anything does. The first that holds decides. */
export function gateOf(chat: Chat | undefined, me: Me | undefined) {
  if (chat?.blocked) return <Closed text="This chat is blocked." />;
  if (chat && !chat.allowNew) {
    return <Closed text="This user's privacy settings do not allow new messages from you at the moment." />;
  }
  if (me?.deactivated) {
    return <Needed text="Account deactivated." remedy="Activate here" onPress={activate} />;
  }
  if (me && !me.profilePhoto) {
    return <Needed text="Profile photo needed." remedy="Upload photo" onPress={uploadPhoto} />;
  }
}

function Closed({ text }: { text: TextKey }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <ScreenWrapper>
      <StyledAlert severity="warning">
        <StyledText color={colors.dark}>{t(text)}</StyledText>
      </StyledAlert>
    </ScreenWrapper>
  );
}

function Needed({ text, remedy, onPress }: { text: TextKey; remedy: TextKey; onPress: () => void }) {
  const { t } = useLocale();
  return (
    <ScreenWrapper alignItems="center" justifyContent="center" rowGap={30}>
      <StyledText size={20} weight={900} align="center">
        {t(text)}
      </StyledText>

      <Button kind="accent" title={t(remedy)} onPress={onPress} />
    </ScreenWrapper>
  );
}
