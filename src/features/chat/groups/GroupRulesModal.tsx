import type { Group } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';
import { GroupDialog } from './GroupDialog';

type Props = { group: Group };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    GroupRulesModal: Props;
  }
}

export function GroupRulesModal({ group }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const limits = [
    { holds: group.memberVisibility === 'HIDDEN', text: 'Member list is hidden to protect privacy.' },
    { holds: !group.memberPostsAllowed, text: 'Members are not allowed to add posts.' },
    { holds: !group.memberCommentsAllowed, text: 'Members are not allowed to add comments and replies.' },
  ] as const;
  const shown = limits.filter(({ holds }) => holds);

  return (
    <GroupDialog title="Group rules">
      {shown.map(({ text }) => (
        <StyledText key={text} color={colors.primary}>
          {t(text)}
        </StyledText>
      ))}
      <StyledText>
        {group.rules || t('All groups must follow all rules in the the terms and policies.')}
      </StyledText>
    </GroupDialog>
  );
}
