import { useState } from 'react';
import ArrowsRightLeftIcon from 'react-native-heroicons/outline/ArrowsRightLeftIcon';
import AtSymbolIcon from 'react-native-heroicons/outline/AtSymbolIcon';
import CalendarDaysIcon from 'react-native-heroicons/outline/CalendarDaysIcon';
import CurrencyDollarIcon from 'react-native-heroicons/outline/CurrencyDollarIcon';
import PauseCircleIcon from 'react-native-heroicons/outline/PauseCircleIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import type { Me } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { useDeactivate } from '@/features/settings/leaving/useDeactivate';
import { useConfirmDeletion } from '@/features/settings/leaving/useDeleteAccount';
import { formatDateDayOnly } from '@/model/dates';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { StyledText } from '@/ui/text/StyledText';
import { AccountCard } from './AccountCard';

type Props = { me: Me | undefined };

const SURVEY_DELAY = 200;

const WHILE_PAUSED =
  "Your account is currently deactivated. If you wish to resume your account you can activate it here by unchecking the 'deactivated' switch.";
const WHILE_ACTIVE =
  'If you wish to take a pause you can deactivate your account. It will then be paused and will be hidden from other users as if it were deleted. You can later resume your profile if you wish.';

export function FactCards({ me }: Props) {
  const { t } = useLocale();
  const { profile } = useProfile();
  const counted = (count: number | null | undefined, unit: TextKey) => `${count ?? ''} ${t(unit)}`.trim();
  return (
    <>
      <AccountCard Icon={AtSymbolIcon} title={t('Registered e-mail')}>
        {/* The blank keeps the line's room, so that the cards don't move when the address arrives. */}
        <StyledText>{me?.email ?? ' '}</StyledText>
      </AccountCard>
      {profile && (
        <AccountCard Icon={CalendarDaysIcon} title={t('Birthday')}>
          <StyledText>{formatDateDayOnly(profile.birthDate)}</StyledText>
        </AccountCard>
      )}
      <AccountCard Icon={CurrencyDollarIcon} title={counted(me?.account?.credits, 'Credits')} />
      <AccountCard
        Icon={ArrowsRightLeftIcon}
        title={counted(me?.account?.availableTranslationAmount, 'Translation')}
      >
        <Button kind="accent" title={t('Get More Tokens')} onPress={() => navigate('TokensScreen')} />
      </AccountCard>
    </>
  );
}

export function PauseCard({ me }: Props) {
  const { t } = useLocale();
  const deactivate = useDeactivate();
  const stored = me?.deactivated ?? false;
  // The member's flip holds until the record says something new.
  const [flip, setFlip] = useState<{ paused: boolean; stored: boolean }>();
  if (flip && flip.stored !== stored) setFlip(undefined);

  function handleDeactivateAccount(value: boolean) {
    setFlip({ paused: value, stored });
    deactivate(value);
  }

  return (
    <AccountCard Icon={PauseCircleIcon} title={t('Deactivate account')}>
      <StyledText>{t(stored ? WHILE_PAUSED : WHILE_ACTIVE)}</StyledText>
      <SwitchRow
        label={t('Deactivate account')}
        value={flip?.paused ?? stored}
        onChange={handleDeactivateAccount}
      />
    </AccountCard>
  );
}

export function DeletionCard() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const handleDelete = useConfirmDeletion(SURVEY_DELAY);
  const title = t('Permanently delete account');
  return (
    <AccountCard Icon={TrashIcon} iconColor={colors.red} title={title}>
      <StyledText>
        {t('If you no longer wish to keep your profile on the site you can permanently delete your user.')}
      </StyledText>
      <Button kind="danger" title={title} onPress={handleDelete} />
    </AccountCard>
  );
}
