import { StyleSheet, View } from 'react-native';
import { Switch } from 'react-native-paper';
import { useTheme } from '@/core/theme/useTheme';
import { SecondTapCatcher } from '@/ui/controls/SecondTapCatcher';
import { Row } from '@/ui/layout/Row';
import { Label } from '@/ui/text/Label';
import type { StyledTextProps } from '@/ui/text/StyledText';

type Props = {
  label: string;
  weight?: StyledTextProps['weight'];
  /** Of the switch while it is on. */
  color?: string;
  value: boolean;
  onChange: (on: boolean) => void;
};

export function SwitchRow({ label, weight, color, value, onChange }: Props) {
  const { colors } = useTheme();
  return (
    <Row width="100%" wrap="nowrap" colGap={10}>
      <View aria-hidden style={styles.label}>
        <Label weight={weight}>{label}</Label>
      </View>
      <View>
        <Switch aria-label={label} color={color ?? colors.purple} value={value} onValueChange={onChange} />
        <SecondTapCatcher />
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({ label: { flex: 1 } });
