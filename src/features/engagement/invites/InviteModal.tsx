import { ScrollView, StyleSheet, View } from 'react-native';
import QrCodeIcon from 'react-native-heroicons/outline/QrCodeIcon';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { leaveDialogs } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Pending } from '@/ui/feedback/Pending';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { StyledText } from '@/ui/text/StyledText';
import { CopyableLink } from './CopyableLink';
import { InvitePromise, InviteTitle } from './inviteParts';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    InviteModal: undefined;
  }
}

const showQrCode = () => leaveDialogs(() => navigate('InviteQRCode'), 500);

/** On a small screen the pitch scrolls, and the link stays in view. */
export function InviteModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery();
  return (
    <PaperModal padding={20}>
      <ScrollView style={styles.pitch} contentContainerStyle={styles.column}>
        <InviteTitle title={t('Invite people')} />
        <InvitePromise size={15} accent={colors.primary} />
        <Touchable onPress={() => navigate('AchievementsScreen')}>
          <StyledText size={15} color={colors.pink}>
            {t(
              'If you complete the achievement of inviting 10 people you can claim an extra 1000 credits in the achievements screen!',
            )}
          </StyledText>
        </Touchable>
      </ScrollView>
      <View style={styles.column}>
        <StyledText size={13}>{t('Share the following link to people that you want to invite')}</StyledText>
        {me ? <CopyableLink memberId={me._id} /> : <Pending error={error} onRetry={refetchMe} />}
        <Button
          kind="purple"
          title={t('Get Invite QR Code')}
          icon={<QrCodeIcon size={20} color={colors.white} />}
          onPress={showQrCode}
        />
      </View>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  pitch: { width: '100%', marginBottom: 20 },
  column: { width: '100%', gap: 20 },
});
