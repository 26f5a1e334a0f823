import { StyleSheet } from 'react-native';
import ChevronRightIcon from 'react-native-heroicons/outline/ChevronRightIcon';
import PaperAirplaneIcon from 'react-native-heroicons/solid/PaperAirplaneIcon';
import { FadeInUp } from 'react-native-reanimated';
import type { Destination } from '@/api/types';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { formatDays } from '@/model/dates';
import { placeText } from '@/model/member/place';
import { colonsToEmoji } from '@/model/text/emoji';
import { getShortString } from '@/model/text/shorten';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { ReanimatedPaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';
import { AlertIcon } from './alerts';
import { AudienceText } from './AudienceText';
import { isPast } from './destination';

const NOTES_CUT = 30;

export function DestinationItem({ destination }: { destination: Destination }) {
  const { colors } = useTheme();
  const past = isPast(destination);
  const accent = past ? colors.gray : colors.purple;
  return (
    <ReanimatedPaperTouch
      entering={FadeInUp}
      activeOpacity={0.9}
      onPress={() => navigate('DestinationScreen', { destination })}
    >
      <Row width="100%" wrap="nowrap" colGap={10}>
        <ReadableIcon Icon={PaperAirplaneIcon} size={30} color={accent} />
        <Col flex={1} padding={0} rowGap={3}>
          <StyledText weight={600}>{placeText(destination.location)}</StyledText>
          <Row width="100%" colGap={10} rowGap={3}>
            <StyledText size={14} weight={600} color={past ? colors.gray : undefined}>
              {formatDays(destination)}
            </StyledText>
            <Row wrap="nowrap" colGap={10}>
              <AudienceText destination={destination} />
              <AlertIcon destination={destination} by="email" />
              <AlertIcon destination={destination} by="push" />
            </Row>
          </Row>
          <StyledText size={14} fontStyle="italic" color={colors.gray} style={styles.notes}>
            {getShortString(colonsToEmoji(destination.description ?? ''), NOTES_CUT)}
          </StyledText>
        </Col>
        <ReadableIcon Icon={ChevronRightIcon} size={20} color={accent} />
      </Row>
    </ReanimatedPaperTouch>
  );
}

const styles = StyleSheet.create({ notes: { minHeight: 17 } });
