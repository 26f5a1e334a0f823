import type { User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { WhenNear } from '@/features/profile/card/CardScroll';
import { getDistanceInKm, usablePosition } from '@/model/member/distances';
import { getLocationString } from '@/model/member/names';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { WorldMap } from '@/ui/map/WorldMap';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

const MAP_HEIGHT = 120;

export function LocationSection({ user }: { user: User }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { profile: own } = useProfile();
  const geo = user.profile?.location?.geo;
  const place = getLocationString(user);
  const distance = getDistanceInKm(own?.location?.geo?.coordinates, geo?.coordinates);
  const position = usablePosition(geo);

  return (
    <Section title={t('Location')}>
      <Col padding={0}>
        <Row width="100%" rowGap={2} colGap={8} alignItems="baseline">
          <StyledText>{place || t('This user has not set a location.')}</StyledText>
          {place !== '' && distance !== undefined && (
            <StyledText size={13} color={colors.primary}>
              {`${Math.round(distance)} ${t('km from you')}`}
            </StyledText>
          )}
        </Row>
        {position && (
          <WhenNear height={MAP_HEIGHT}>
            <WorldMap
              centre={position}
              height={MAP_HEIGHT}
              onPreviewPress={() => openModal('MapModal', position)}
            />
          </WhenNear>
        )}
      </Col>
    </Section>
  );
}
