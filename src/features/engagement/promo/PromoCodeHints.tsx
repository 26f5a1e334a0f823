import { StyleSheet } from 'react-native';
import BoltIcon from 'react-native-heroicons/solid/BoltIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

const hints = [
  'Promotion codes can be found at our social media pages, advertisements, affiliate sites or in our newsletter.',
  'Promotion codes are not case sensitive. You can type them in upper or lower case.',
  'A promotion code can only be used once per user and is valid for a limited time.',
  'A promotion code can only be used a total certain amount of times depending on the promotion.',
  'You can type the promotion code here or use your camera to scan a QR code to have it automatically filled in.',
] as const;

export function PromoCodeHints() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Col paddingRight={50}>
      {hints.map((hint) => (
        <Row key={hint} width="100%" wrap="nowrap" colGap={10} alignItems="flex-start">
          <ReadableIcon Icon={BoltIcon} size={20} color={colors.primary} />
          <StyledText size={14} color={colors.blue} style={styles.hint}>
            {t(hint)}
          </StyledText>
        </Row>
      ))}
    </Col>
  );
}

const styles = StyleSheet.create({ hint: { flex: 1 } });
