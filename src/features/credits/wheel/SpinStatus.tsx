import { addDays } from 'date-fns/addDays';
import type { Me } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { DAY } from '@/model/dates';
import { Button } from '@/ui/controls/Button';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';
import { Counter } from '@/ui/widgets/Counter';

const texts = {
  noPhoto: 'You need to add a profile photo to spin the wheel.',
  used: 'You have already used your Free Spin today, spin again tomorrow!',
  open: 'You have 1 free spin available today',
  unapproved:
    'Your profile photo must be approved before you can spin the wheel. Wait a few minutes and try again. Pull to refresh the screen.',
} as const;

type SpinState = keyof typeof texts;

export function spinStateOf({ profilePhotoUploadId, profilePhotoApproved, freeSpinDate }: Me): SpinState {
  if (!profilePhotoUploadId) return 'noPhoto';
  if (freeSpinDate && Date.now() < addDays(freeSpinDate, 1).getTime()) return 'used';
  return profilePhotoApproved ? 'open' : 'unapproved';
}

type Props = Pick<Me, 'freeSpinDate'> & { state: SpinState; onNewDay: () => void };

/** Says whether the wheel can be spun, and what stands in the way. */
export function SpinStatus({ state, freeSpinDate, onNewDay }: Props) {
  const { t } = useLocale();
  return (
    <Col alignItems="center" rowGap={8}>
      <StyledText weight={600} align="center">
        {t(texts[state])}
      </StyledText>
      {state === 'noPhoto' && (
        <Button
          kind="primary"
          title={t('Add a photo')}
          onPress={() => openModal('PhotoModal', { type: 'profile' })}
        />
      )}
      {state === 'used' && freeSpinDate && (
        <Counter
          key={freeSpinDate}
          expiresDate={Date.parse(freeSpinDate) + DAY}
          textSize={24}
          onEnded={onNewDay}
        />
      )}
    </Col>
  );
}
