import type { Group } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { colonsToEmoji } from '@/model/text/emoji';
import { StyledText } from '@/ui/text/StyledText';
import { GroupDialog } from './GroupDialog';

type Props = { group: Group };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    GroupAboutModal: Props;
  }
}

export function GroupAboutModal({ group: { about } }: Props) {
  const { t } = useLocale();
  return (
    <GroupDialog title="About this group">
      <StyledText>
        {about ? colonsToEmoji(about) : t('No information about this group available.')}
      </StyledText>
    </GroupDialog>
  );
}
