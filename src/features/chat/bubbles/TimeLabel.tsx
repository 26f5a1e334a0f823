import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { tooltipDateFormatted } from '@/model/dates';
import { StyledText } from '@/ui/text/StyledText';

export function TimeLabel({ date }: { date: string }) {
  const { colors } = useTheme();
  return (
    <StyledText size={12} color={colors.gray} align="center" style={styles.line}>
      {tooltipDateFormatted(date)}
    </StyledText>
  );
}

const styles = StyleSheet.create({ line: { paddingTop: 12, paddingBottom: 4 } });
