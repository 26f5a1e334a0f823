import UsersIcon from 'react-native-heroicons/outline/UsersIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

export function InviteTitle({ title }: { title: string }) {
  const { colors } = useTheme();
  return (
    <Row justifyContent="center" colGap={10}>
      <ReadableIcon Icon={UsersIcon} size={40} color={colors.orange} />
      <StyledText role="heading" size={18} weight={600}>
        {title}
      </StyledText>
    </Row>
  );
}

/** What an invitation earns, with the credits in the colour `accent`. */
export function InvitePromise({ size, accent }: { size: number; accent: string }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <StyledText size={size} color={colors.gray}>
      {t('Invite people to join Talvoren and earn free credits!')}{' '}
      {t(
        'For each person you invite that signs up and updates the profile with basic information, a verified photo and location you will receive',
      )}{' '}
      <StyledText size={size} color={accent}>{`100 ${t('free credits')}`}</StyledText>
      {'. '}
      {t(
        'Your reward is given to you automatically when the criterias are met and you will receive a notification.',
      )}
    </StyledText>
  );
}
