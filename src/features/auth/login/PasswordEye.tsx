import { StyleSheet } from 'react-native';
import EyeIcon from 'react-native-heroicons/outline/EyeIcon';
import EyeSlashIcon from 'react-native-heroicons/outline/EyeSlashIcon';
import Animated, { BounceIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';

type Props = { shown: boolean; crossed: boolean; onChange: (shown: boolean) => void };

/** Shows or masks a password. It lies over the right end of the field, in a box that centres it. */
export function PasswordEye({ shown, crossed, onChange }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const Eye = crossed ? EyeSlashIcon : EyeIcon;
  return (
    <Touchable
      aria-label={t(shown ? 'Hide password' : 'Show password')}
      onPress={() => onChange(!shown)}
      style={styles.target}
    >
      <Animated.View entering={BounceIn}>
        <Eye size={24} color={colors.gray} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({ target: { position: 'absolute', right: 5, padding: 10 } });
