import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon } from '@/ui/icons/CustomIcon';

/** The red cross in the top right corner of a video's preview. */
export function RemoveVideoButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  const { white, error } = useTheme().colors;
  return (
    <Touchable
      aria-label={t('Remove video')}
      hitSlop={8}
      style={[styles.disc, { backgroundColor: error }]}
      onPress={() => onPress()}
    >
      <CustomIcon iconLib="Ion" iconName="close" size={20} color={white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: { position: 'absolute', top: 6, right: 6, padding: 4, borderRadius: 14 },
});
