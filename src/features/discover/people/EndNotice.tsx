import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { Maybe } from '@/model/maybe';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

/** Says why a list of people ends. */
export function EndNotice({ maxDistanceInMeters }: { maxDistanceInMeters: Maybe<number> }) {
  const { t } = useLocale();
  const line = { color: useTheme().colors.gray, align: 'center' } as const;
  return (
    <Col alignItems="center" padding={20}>
      {maxDistanceInMeters ? (
        <>
          <StyledText {...line}>{t('No more people to show within the max distance')}</StyledText>
          <StyledText {...line} size={20} weight={900}>
            {`${maxDistanceInMeters / 1000} km`}
          </StyledText>
          <StyledText {...line}>
            {t('Change your distance filter or your location to see more people.')}
          </StyledText>
        </>
      ) : (
        <StyledText {...line}>{t('No more people to show')}</StyledText>
      )}
    </Col>
  );
}
