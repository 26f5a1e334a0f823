import { useTrack } from '@/core/members/useTrack';
import { useTheme } from '@/core/theme/useTheme';
import { useLater } from '@/core/timers';
import { showToast } from '@/core/toasts';
import { useReview } from '@/core/useReview';
import { copyText } from '@/device/system/clipboard';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';
import { inviteLink } from './inviteLink';

const BEFORE_REVIEW = 1000;

/** The member's invite link, which a press copies. */
export function CopyableLink({ memberId }: { memberId: string }) {
  const { colors } = useTheme();
  const track = useTrack();
  const { check } = useReview();
  const later = useLater();
  const link = inviteLink(memberId);

  async function copy() {
    if (!(await copyText(link))) return showToast('Could not copy the invite link.', 'error');
    showToast('Copied invite link to clipboard.', 'info');
    track('copy_invite_link');
    later(check, BEFORE_REVIEW);
  }

  return (
    <Touchable onPress={copy} hitSlop={10}>
      <StyledText color={colors.blue} align="center">
        {link}
      </StyledText>
    </Touchable>
  );
}
