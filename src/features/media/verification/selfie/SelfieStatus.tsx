import type { ReactNode } from 'react';
import type { PhotoVerificationStatus } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { Col } from '@/ui/layout/Col';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

type Props = { status: PhotoVerificationStatus; onNewSelfie: () => void };

/** What the reviewers have made of the selfie. */
export function SelfieStatus({ status, onNewSelfie }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const blocks: Record<PhotoVerificationStatus, ReactNode> = {
    None: null,
    Pending: (
      <Block title={t('Pending verification')} color={colors.blue}>
        <StyledText align="center">
          {t(
            'Your photo is being reviewed. You will receive a notification when it is approved or rejected.',
          )}
        </StyledText>
      </Block>
    ),
    Rejected: (
      <Block title={t('Rejected')} color={colors.red}>
        <StyledText align="center">
          {t(
            'Your photo was rejected. Please try again with a better photo. Make sure your face is clearly visible, the person is the same as your profile photo and the paper is readable.',
          )}
        </StyledText>
        <Button kind="solid" title={t('Upload a new selfie')} onPress={onNewSelfie} />
      </Block>
    ),
    Approved: (
      <Block title={t('Approved')} color={colors.green}>
        <Paper backgroundColor={colors.darkPurple} padding={15} rowGap={10}>
          <StyledText align="center">
            {t('Your photo was approved. A verification badge will be available on your profile.')}
          </StyledText>
          <StyledText align="center" color={colors.pink}>
            {t('Achievement unlocked. Go to the achievements screen to claim your reward!')}
          </StyledText>
        </Paper>
      </Block>
    ),
  };
  return blocks[status];
}

function Block({ title, color, children }: { title: string; color: string; children: ReactNode }) {
  return (
    <Col role="status" padding={0} alignItems="center">
      <StyledText size={18} weight={700} color={color}>
        {title}
      </StyledText>
      {children}
    </Col>
  );
}
