import { StyleSheet } from 'react-native';
import ChevronRightIcon from 'react-native-heroicons/solid/ChevronRightIcon';
import type { TravelPlan, User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { formatDays } from '@/model/dates';
import { placeText } from '@/model/member/place';
import { colonsToEmoji } from '@/model/text/emoji';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

export function UserTravelPlans({ user: { travelPlans } }: { user: User }) {
  const { t } = useLocale();
  if (!travelPlans?.length) return null;
  return (
    <Section title={t('Travel plans')}>
      <Col padding={0}>
        {travelPlans.map((plan, place) => (
          <Plan key={place} plan={plan} />
        ))}
      </Col>
    </Section>
  );
}

function Plan({ plan }: { plan: TravelPlan }) {
  const { colors } = useTheme();
  const coordinates = plan.location?.geo?.coordinates;
  const [longitude = 0, latitude = 0] = coordinates ?? [];
  return (
    <Row width="100%" wrap="nowrap" justifyContent="space-between">
      <Touchable
        disabled={!coordinates}
        onPress={() => openModal('MapModal', { latitude, longitude })}
        style={styles.block}
      >
        <StyledText weight={600}>{placeText(plan.location)}</StyledText>
        <StyledText size={14}>{formatDays(plan)}</StyledText>
        <StyledText size={14} fontStyle="italic" color={colors.gray}>
          {colonsToEmoji(plan.description ?? '')}
        </StyledText>
      </Touchable>
      <ReadableIcon Icon={ChevronRightIcon} size={20} color={colors.purple} />
    </Row>
  );
}

const styles = StyleSheet.create({ block: { flex: 1, maxWidth: 250, gap: 2 } });
