import { StyleSheet, View } from 'react-native';
import BellIcon from 'react-native-heroicons/solid/BellIcon';
import EnvelopeIcon from 'react-native-heroicons/solid/EnvelopeIcon';
import type { Destination } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

const alerts = {
  email: { Icon: EnvelopeIcon, on: 'E-mail notifications are on', off: 'E-mail notifications are off' },
  push: { Icon: BellIcon, on: 'Push notifications are on', off: 'Push notifications are off' },
} as const;

type Props = { destination: Destination; by: keyof typeof alerts };

function useAlert({ destination, by }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { Icon, on, off } = alerts[by];
  const color = destination[by] ? colors.purple : colors.gray;
  return { Icon, color, text: t(destination[by] ? on : off) };
}

/** Whether a destination alerts its member, as a small sign. */
export function AlertIcon(props: Props) {
  const { Icon, color, text } = useAlert(props);
  return (
    <View role="img" aria-label={text}>
      <ReadableIcon Icon={Icon} size={16} color={color} />
    </View>
  );
}

/** The same in words. */
export function AlertLine(props: Props) {
  const { Icon, color, text } = useAlert(props);
  return (
    <Row width="100%" wrap="nowrap" colGap={10}>
      <ReadableIcon Icon={Icon} size={20} color={color} />
      <StyledText color={useTheme().colors.gray} style={styles.text}>
        {text}
      </StyledText>
    </Row>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
