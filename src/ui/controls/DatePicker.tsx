import { StyleSheet, View } from 'react-native';
import { MD3DarkTheme, MD3LightTheme, ThemeProvider } from 'react-native-paper';
import { Calendar, en, registerTranslation } from 'react-native-paper-dates';
import { useTheme } from '@/core/theme/useTheme';

registerTranslation('en', en);

/** A month's calendar on a light or a dark ground of its own. */
export function DatePicker({ value, onChange }: { value: Date; onChange: (date: Date) => void }) {
  const { name, colors } = useTheme();
  const base = name === 'dark' ? MD3DarkTheme : MD3LightTheme;
  const theme = { ...base, colors: { ...base.colors, primary: colors.primary, onPrimary: colors.white } };
  return (
    <View style={[styles.ground, { backgroundColor: base.colors.surface }]}>
      <ThemeProvider theme={theme}>
        <Calendar locale="en" mode="single" date={value} onChange={({ date }) => date && onChange(date)} />
      </ThemeProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { width: '100%', height: 400, borderRadius: 12, overflow: 'hidden' },
});
