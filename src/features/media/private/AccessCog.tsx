import { StyleSheet, View } from 'react-native';
import CogIcon from 'react-native-heroicons/outline/CogIcon';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';

/** A picture header's way to the list of who may see the private media. */
export function AccessCog() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable
      aria-label={t('Private Media Access')}
      onPress={() => navigate('PhotoAccessScreen')}
      style={styles.target}
    >
      <View style={styles.badge}>
        <CogIcon size={24} color={colors.white} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: { padding: 7, borderRadius: 22 },
  badge: { padding: 3, borderRadius: 15, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
});
