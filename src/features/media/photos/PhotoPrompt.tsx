import { StyleSheet, View } from 'react-native';
import { SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import type { Gradient } from '@/core/theme/themes';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';

type Props = { iconSize: number; gradients: Gradient };

/** Asks for a profile photo at the head of a list, while the member has none. */
export function PhotoPrompt({ iconSize, gradients }: Props) {
  const { t } = useLocale();
  const me = useMe();
  if (!me || me.profilePhotoUploadId) return null;
  return (
    <View style={styles.place}>
      <PaperTouchItem
        icon={
          <GradientIcon
            iconLib="MaterialIcons"
            iconName="add-a-photo"
            size={iconSize}
            gradients={gradients}
          />
        }
        title={t('You need to upload a profile photo')}
        titleWidth="100%"
        subtitle={t('Press here to upload')}
        onPress={() => openModal('PhotoModal', { type: 'profile' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { paddingHorizontal: SPACING } });
