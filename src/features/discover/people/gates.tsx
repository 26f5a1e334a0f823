import type { ReactNode } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { usablePosition } from '@/model/member/distances';
import { Button } from '@/ui/controls/Button';
import { Pending } from '@/ui/feedback/Pending';
import { StyledAlert } from '@/ui/feedback/StyledAlert';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

type Props = { children: ReactNode };

/** Shows its content to a member who has a profile photo, and asks the others for one. */
export function PhotoGate({ children }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery();
  if (!me) return <Pending error={error} onRetry={refetchMe} />;
  if (me.profilePhotoUploadId) return children;
  return (
    <Col alignItems="center">
      <StyledAlert severity="warning">
        <StyledText color={colors.dark}>
          {t('You need to set a profile photo to see nearby people.')}
        </StyledText>
      </StyledAlert>
      <Button
        kind="accent"
        title={t('Upload a photo')}
        onPress={() => openModal('PhotoModal', { type: 'profile' })}
      />
    </Col>
  );
}

/** Shows its content to a member who has a position, and asks the others for one. */
export function LocationGate({ children }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { profile, error, refetch } = useProfile();
  if (!profile) return <Pending error={error} onRetry={refetch} />;
  if (usablePosition(profile.location?.geo)) return children;
  return (
    <Col alignItems="center">
      <StyledAlert severity="info">
        <StyledText color={colors.white}>
          {t('You need to set your location to be able to see nearby people.')}
        </StyledText>
      </StyledAlert>
      <Button kind="blue" title={t('Set location')} onPress={() => openModal('LocationModal')} />
    </Col>
  );
}
