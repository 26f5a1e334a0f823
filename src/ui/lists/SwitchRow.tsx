import { StyleSheet, View } from 'react-native';
import { Switch, type SwitchProps } from '@/ui/controls/Switch';
import { Row } from '@/ui/layout/Row';
import { Label } from '@/ui/text/Label';
import type { StyledTextProps } from '@/ui/text/StyledText';

export function SwitchRow({ weight, ...props }: SwitchProps & { weight?: StyledTextProps['weight'] }) {
  return (
    <Row width="100%" wrap="nowrap" colGap={10}>
      <View aria-hidden style={styles.label}>
        <Label weight={weight}>{props.label}</Label>
      </View>
      <Switch {...props} />
    </Row>
  );
}

const styles = StyleSheet.create({ label: { flex: 1 } });
