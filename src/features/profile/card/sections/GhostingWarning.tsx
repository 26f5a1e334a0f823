import { StyleSheet } from 'react-native';
import ExclamationTriangleIcon from 'react-native-heroicons/solid/ExclamationTriangleIcon';
import { useLocale } from '@/core/language/useLocale';
import { explainGhosting } from '@/core/members/explainGhosting';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledAlert } from '@/ui/feedback/StyledAlert';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

const WARNED_FROM = 3;

export function GhostingWarning({ chats }: { chats: number }) {
  const { t } = useLocale();
  const { colors, name } = useTheme();
  if (chats < WARNED_FROM) return null;

  return (
    <Touchable onPress={() => explainGhosting(name)}>
      <StyledAlert severity="warning">
        <Row width="100%" wrap="nowrap" colGap={10}>
          <ReadableIcon Icon={ExclamationTriangleIcon} size={28} color={colors.red} />
          <Col padding={0} rowGap={5} style={styles.yielding}>
            <StyledText size={18} color={colors.white}>
              {`${t('This user has been reported for ghosting in')} ${chats} ${t('chats')}.`}
            </StyledText>
            <StyledText size={18} color={colors.gray}>
              {t('Press to read more')}
            </StyledText>
          </Col>
        </Row>
      </StyledAlert>
    </Touchable>
  );
}

const styles = StyleSheet.create({ yielding: { flexShrink: 1 } });
