import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ExclamationCircleIcon from 'react-native-heroicons/outline/ExclamationCircleIcon';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { audioClick3 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { MARKER_SIZE } from '@/features/chat/bubbles/chatMessages';
import { MessageWrapper } from '@/features/chat/bubbles/frames';
import type { MessageOrderType } from '@/features/chat/bubbles/runs';
import { TextBubble } from '@/features/chat/bubbles/TextBubble';
import { Touchable } from '@/ui/controls/Touchable';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { discardUnsent, retryUnsent } from './outbox';
import type { UnsentMessage } from './unsent';

type Props = { message: UnsentMessage; messageOrderType: MessageOrderType };

/** An own text on its way, or one that has failed. It has state of its own: give it its message's id as key. */
export function UnsentChatMessage({ message, messageOrderType }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [detailed, setDetailed] = useState(false);
  const toggleDetails = () => setDetailed(!detailed);
  const { failure } = message;

  return (
    <View testID="unsent-message">
      <MessageWrapper side="sent" messageOrderType={messageOrderType}>
        <Animated.View entering={ZoomIn.duration(150)} style={styles.yielding}>
          <TextBubble side="sent" messageOrderType={messageOrderType} message={message} />
        </Animated.View>
        <View style={styles.status}>
          {failure ? (
            <Touchable aria-label={t('Failed to send.')} hitSlop={12} onPress={toggleDetails}>
              <ReadableIcon Icon={ExclamationCircleIcon} size={MARKER_SIZE} color={colors.red} />
            </Touchable>
          ) : (
            <Spinner size="small" />
          )}
        </View>
      </MessageWrapper>
      {failure && <FailureLine message={message} onMoreInfo={toggleDetails} />}
      {failure && detailed && (
        <Col paddingTop={0}>
          <ErrorAlert error={failure.error} />
        </Col>
      )}
    </View>
  );
}

function FailureLine({ message, onMoreInfo }: { message: UnsentMessage; onMoreInfo: () => void }) {
  const { t } = useLocale();
  const client = useApolloClient();

  const withClick = (act: () => void) => () => {
    audioClick3();
    hapticImpactLight();
    act();
  };

  return (
    <Row justifyContent="flex-end" colGap={0} rowGap={0} paddingRight={10} paddingLeft={10}>
      <StyledText size={12}>{`${t('Failed to send.')} `}</StyledText>
      <Choice text={t('Retry')} onPress={withClick(() => retryUnsent(client, message))} />
      <StyledText size={12}>{` ${t('or')} `}</StyledText>
      <Choice text={t('discard')} onPress={withClick(() => discardUnsent(message))} />
      <StyledText size={12}>{'? '}</StyledText>
      <Choice text={`${t('More info')}.`} onPress={onMoreInfo} />
    </Row>
  );
}

function Choice({ text, onPress }: { text: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.choice}>
      <StyledText size={12} color={colors.blue}>
        {text}
      </StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  yielding: { flexShrink: 1 },
  status: { width: MARKER_SIZE, alignItems: 'center' },
  choice: { paddingVertical: 8 },
});
