import { StyleSheet, View } from 'react-native';
import EyeSlashIcon from 'react-native-heroicons/solid/EyeSlashIcon';
import type { PhotoFragment, User } from '@/api/types';
import { BORDER_RADIUS } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import type { UserModalParams } from '@/core/members/useOpenMember';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { WhenNear } from '@/features/profile/card/CardScroll';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

type Shown = NonNullable<UserModalParams['photo']>;

const FADE_TIME = 500;

function BgImage({ photo, height, fadeIn }: { photo: Shown; height: number; fadeIn?: number }) {
  const source = photo.url ? { uri: photo.url } : null;
  return (
    <Picture source={source} blurhash={photo.blurhash} fadeIn={fadeIn} style={{ width: '100%', height }} />
  );
}

export function FirstPhoto({
  given,
  user,
  height,
}: {
  given: Shown | null;
  user: User | null;
  height: number;
}) {
  if (given) return <BgImage photo={given} height={height} />;
  if (user?.profilePhoto) return <BgImage photo={user.profilePhoto} height={height} fadeIn={FADE_TIME} />;
  if (user) return <View style={styles.strip} />;
  return (
    <View style={[styles.waiting, { height }]}>
      <Spinner />
    </View>
  );
}

function LatePhoto({ photo, height }: { photo: PhotoFragment; height: number }) {
  return (
    <View style={styles.rounded}>
      <WhenNear height={height}>
        <BgImage photo={photo} height={height} fadeIn={FADE_TIME} />
      </WhenNear>
    </View>
  );
}

export function FillerPhoto({ photo }: { photo: PhotoFragment | undefined }) {
  if (!photo) return null;
  return (
    <View>
      <LatePhoto photo={photo} height={600} />
      {photo.isPrivate && <PrivateLabel />}
    </View>
  );
}

export function AllPhotos({ photos }: { photos: PhotoFragment[] }) {
  return photos.map((photo) => <LatePhoto key={photo._id} photo={photo} height={300} />);
}

function PrivateLabel() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Paper width="auto" padding={6} backgroundColor="rgba(0, 0, 0, 0.5)" style={styles.private}>
      <ReadableIcon Icon={EyeSlashIcon} size={20} color={colors.pink} />
      <StyledText size={18} color={colors.white}>
        {t('Private')}
      </StyledText>
    </Paper>
  );
}

const styles = StyleSheet.create({
  strip: { height: 100 },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  rounded: { borderRadius: BORDER_RADIUS, overflow: 'hidden' },
  private: { position: 'absolute', top: 10, left: 10, flexDirection: 'row', gap: 5 },
});
