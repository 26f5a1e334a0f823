import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PhotoFragment, Profile, User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { leaveDialogs } from '@/core/navigation/dialogs';
import { wayTo } from '@/core/navigation/routes';
import { playSound, SoundType } from '@/core/sounds';
import { AudioSetting, useUiStore } from '@/core/stores/useUiStore';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { hapticNotification } from '@/device/system/haptics';
import { LinearGradient } from '@/device/views/LinearGradient';
import type { Maybe, Some } from '@/model/maybe';
import { getShortName } from '@/model/member/names';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { Button } from '@/ui/controls/Button';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { StyledText } from '@/ui/text/StyledText';

/** Any member record will do. */
export type MatchedMember = Pick<User, '_id'> &
  Some<User, 'username'> & {
    profile?: Maybe<Some<Profile, 'firstName'>>;
    profilePhoto?: Maybe<Some<PhotoFragment, 'thumbnailUrl' | 'blurhash'>>;
  };

type Props = { user: MatchedMember };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    MatchModal: Props;
  }
}

function celebrate() {
  hapticNotification('success');
  if (!useUiStore.getState().getAudioSetting(AudioSetting.MatchFanfare)) return;
  playSound(Math.random() < 0.5 ? SoundType.trumpets : SoundType.fanfare);
}

export function MatchModal({ user }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const openChat = wayTo('ChatScreen', { userId: user._id });
  useEffect(celebrate, []);

  return (
    <PaperModal padding={0}>
      <LinearGradient colors={[colors.pink, colors.orange]} style={styles.ground}>
        <ScrollView contentContainerStyle={styles.column}>
          <OnPicture>
            <MemberAvatar member={{ profilePhoto: user.profilePhoto }} size={150} />
            <View style={styles.titleLine}>
              <View style={styles.heart}>
                <LottieAnimation animationName="heart" width={120} height={120} autoPlay loop />
              </View>
              <StyledText role="heading" size={28} weight={900} color={colors.white} align="center">
                {t("It's a match!")}
              </StyledText>
            </View>
            <StyledText weight={600} color={colors.white} align="center">
              {t('Hooray! Both you and')}{' '}
              <StyledText weight={900} color={colors.white} shadow={colors.pink}>
                {getShortName(user)}
              </StyledText>{' '}
              {t('voted yes for each others. Perhaps you should start a chat?')}
            </StyledText>
          </OnPicture>
          <Button
            title={t('Send A Message')}
            gradients={[colors.purple, colors.red, colors.pink]}
            textColor={colors.white}
            onPress={() => leaveDialogs(openChat)}
          />
        </ScrollView>
      </LinearGradient>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  ground: { width: '100%', flexShrink: 1 },
  column: { alignItems: 'center', gap: 16, padding: 20, paddingVertical: 28 },
  titleLine: { alignItems: 'center', alignSelf: 'stretch' },
  // On the picture's lower edge, clear of the face.
  heart: { position: 'absolute', top: -82, pointerEvents: 'none' },
});
