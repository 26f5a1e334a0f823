import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import type { ReviewUser } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { OnPicture } from '@/core/theme/Ground';
import { darkStyledTheme } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { LinearGradient } from '@/device/views/LinearGradient';
import type { Maybe } from '@/model/maybe';
import { Touchable } from '@/ui/controls/Touchable';
import { Avatar } from '@/ui/pictures/Avatar';
import { StyledText } from '@/ui/text/StyledText';

export type CardSize = { width: number; height: number };

type Props = CardSize & {
  pictureUrl: Maybe<string>;
  blurhash: Maybe<string>;
  user: ReviewUser;
  /** Stands under the member's particulars. */
  search?: ReactNode;
  /** Stands above the gender. */
  play?: ReactNode;
  /** The buttons that decide. */
  children: ReactNode;
};

// Only the foot is dimmed, under the buttons: the picture is what has to be judged.
const SHADE = ['transparent', 'rgba(0, 0, 0, 0.75)'] as const;

/** The frame of both review cards: the picture, with its member's particulars over it. */
export function ReviewCard({ width, height, pictureUrl, blurhash, user, search, play, children }: Props) {
  const { colors } = useTheme();
  return (
    <Animated.View entering={ZoomIn} style={[styles.card, { width, height, backgroundColor: colors.dark }]}>
      <Picture
        source={pictureUrl ? { uri: pictureUrl } : null}
        blurhash={blurhash}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={SHADE} style={styles.shade} />
      <OnPicture>
        <View style={styles.top}>
          <Particulars user={user} />
          {search}
        </View>
        <View style={styles.foot}>
          {play}
          <StyledText size={20} weight={900} color={colors.white} shadow="black">
            {user.gender}
          </StyledText>
          {children}
        </View>
      </OnPicture>
    </Animated.View>
  );
}

function Particulars({ user }: { user: ReviewUser }) {
  const { t } = useLocale();
  // The plate is dark in every theme.
  const { colors } = darkStyledTheme;
  const openMember = useOpenMember();
  const { username, country, platform, pushAvailable, profilePhoto } = user;
  const line = { size: 20, color: colors.white, shadow: 'black' };
  return (
    <>
      <Touchable aria-label={t('View profile')} onPress={() => openMember(user)}>
        <Avatar
          size={80}
          imageUrl={profilePhoto?.thumbnailUrl}
          blurhash={profilePhoto?.blurhash}
          defaultAsset="profile.png"
        />
      </Touchable>
      <View style={styles.plate}>
        <StyledText {...line}>
          <StyledText {...line} weight={900}>
            {username}
          </StyledText>
          {[country, platform].map((detail) => (detail ? `, ${detail}` : ''))}
        </StyledText>
        <StyledText {...line} weight={900} color={pushAvailable ? colors.green : colors.red}>
          {pushAvailable ? 'Push enabled' : 'Push disabled'}
        </StyledText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', justifyContent: 'space-between', borderRadius: 12, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, top: '60%' },
  top: { padding: 10, gap: 6, alignItems: 'flex-start' },
  plate: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  foot: { paddingBottom: 12, gap: 8, alignItems: 'center' },
});
