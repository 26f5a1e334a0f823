import { StyleSheet, View } from 'react-native';
import { Switch } from 'react-native-paper';
import { useTheme } from '@/core/theme/useTheme';
import { Row } from '@/ui/layout/Row';
import { Label } from '@/ui/text/Label';

type Props = { label: string; value: boolean; onChange: (on: boolean) => void };

export function SwitchRow({ label, value, onChange }: Props) {
  const { colors } = useTheme();
  return (
    <Row width="100%" wrap="nowrap" colGap={10}>
      <View aria-hidden style={styles.label}>
        <Label>{label}</Label>
      </View>
      <Switch aria-label={label} color={colors.purple} value={value} onValueChange={onChange} />
    </Row>
  );
}

const styles = StyleSheet.create({ label: { flex: 1 } });
