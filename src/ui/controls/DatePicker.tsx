import { StyleSheet, View } from 'react-native';
import { MD3DarkTheme, MD3LightTheme, ThemeProvider } from 'react-native-paper';
import { Calendar, en, registerTranslation } from 'react-native-paper-dates';
import { LANGUAGE_CODES } from '@/core/language/translations';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';

// Months and weekdays come from the platform, in any language; only the arrows' labels stay English.
for (const code of LANGUAGE_CODES) registerTranslation(code, en);

const SUNDAY_FIRST = ['en', 'fil', 'hi', 'id', 'ja', 'km', 'ko', 'ph', 'pt', 'th'];

/** A month's calendar on a light or a dark ground of its own. */
export function DatePicker({ value, onChange }: { value: Date; onChange: (date: Date) => void }) {
  const { name, colors } = useTheme();
  const { lang } = useLocale();
  const base = name === 'dark' ? MD3DarkTheme : MD3LightTheme;
  const theme = { ...base, colors: { ...base.colors, primary: colors.primary, onPrimary: colors.white } };
  return (
    <View style={[styles.ground, { backgroundColor: base.colors.elevation.level3 }]}>
      <ThemeProvider theme={theme}>
        <Calendar
          locale={lang}
          startWeekOnMonday={!SUNDAY_FIRST.includes(lang)}
          mode="single"
          date={value}
          onChange={({ date }) => date && onChange(date)}
        />
      </ThemeProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { width: '100%', height: 400, borderRadius: 12, overflow: 'hidden' },
});
