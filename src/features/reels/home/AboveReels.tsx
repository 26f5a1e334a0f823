import { StyleSheet, View } from 'react-native';
import { REEL_CARD_HEIGHT, SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { Spotlights } from '@/features/credits/spotlights/Spotlights';
import { AlertPush } from '@/features/notifications/push/AlertPush';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';

/** The head of the home screen's grid. */
export function AboveReels() {
  const me = useMe();
  const { profile } = useProfile();
  return (
    <View style={styles.column}>
      {me && profile && <Spotlights height={REEL_CARD_HEIGHT} />}
      <AlertPush />
      {me && !me.profilePhotoUploadId && <PhotoPrompt />}
    </View>
  );
}

function PhotoPrompt() {
  const { t } = useLocale();
  const { gradientPrimary } = useTheme().colors;
  return (
    <View style={styles.prompt}>
      <PaperTouchItem
        icon={
          <GradientIcon
            iconLib="MaterialIcons"
            iconName="add-a-photo"
            size={32}
            gradients={gradientPrimary}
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

const styles = StyleSheet.create({
  column: { gap: SPACING, paddingTop: 5, paddingBottom: SPACING },
  prompt: { paddingHorizontal: SPACING - 1 },
});
