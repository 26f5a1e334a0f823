import { StyleSheet, View } from 'react-native';
import CheckIcon from 'react-native-heroicons/outline/CheckIcon';
import Animated, { BounceIn, BounceOut } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { SettingCard } from '@/ui/surfaces/SettingCard';
import { Label } from '@/ui/text/Label';
import { themeLabels } from './themeLabels';

export function ThemeList() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const track = useTrack();
  const stored = useAuthStore('theme');

  function pick(uiTheme: string) {
    track('ui_theme_changed', { uiTheme });
    useAuthStore.getState().setTheme(uiTheme);
  }

  return (
    <SettingCard
      heading={t('UI theme')}
      explanation={t('Select the UI theme you wish to use. (Stored on device, not in your account)')}
    >
      <View role="radiogroup" aria-label={t('UI theme')}>
        {Object.entries(themeLabels).map(([theme, label]) => (
          <Touchable
            key={theme}
            role="radio"
            aria-checked={theme === stored}
            onPress={() => pick(theme)}
            style={styles.line}
          >
            <Label weight={600}>{t(label)}</Label>
            {theme === stored && (
              <Animated.View entering={BounceIn} exiting={BounceOut}>
                <ReadableIcon Icon={CheckIcon} size={24} strokeWidth={2.5} color={colors.green} />
              </Animated.View>
            )}
          </Touchable>
        ))}
      </View>
    </SettingCard>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
