import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import ExclamationTriangleIcon from 'react-native-heroicons/solid/ExclamationTriangleIcon';
import UserIcon from 'react-native-heroicons/solid/UserIcon';
import { ME } from '@/api/main/me';
import { ME_PHOTO_VERIFICATION, ME_PHOTOS, ME_PRIVATE_PHOTOS, PHOTO } from '@/api/main/uploads';
import type { PhotoFragment, PhotoQuery } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { usePoll } from '@/core/client/usePoll';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { Processing } from '@/features/media/tiles/Processing';
import { Tile } from '@/features/media/tiles/Tile';
import { isRejected } from './isRejected';

type Props = {
  photo: PhotoFragment;
  size: number;
  onPress?: () => void;
  /** Draws the badges of a profile photo and of a rejected one. */
  showIcons?: boolean;
  isProfilePhoto?: boolean;
  isPrivatePhoto?: boolean;
  isPhotoVerification?: boolean;
};

const POLL = { every: 3000, times: 5 };

const isComplete = ({ photo }: PhotoQuery) => photo?.uploadComplete === true;

function listOf({ isPrivatePhoto, isPhotoVerification }: Props) {
  if (isPrivatePhoto) return ME_PRIVATE_PHOTOS;
  return isPhotoVerification ? ME_PHOTO_VERIFICATION : ME_PHOTOS;
}

function usePollUntilComplete(props: Props) {
  const client = useApolloClient();
  const { uploadId, uploadComplete } = props.photo;

  async function then(answer: PhotoQuery) {
    if (!isComplete(answer)) return;
    await refetchLive(client, [listOf(props)]);
    if (props.isProfilePhoto) await refetchLive(client, [ME]);
  }
  usePoll(PHOTO, {
    variables: { uploadId },
    every: uploadComplete ? null : POLL.every,
    times: POLL.times,
    until: isComplete,
    then,
  });
}

/** A photo of the member's own. While the server works on it, it asks whether it is ready. */
export function PhotoItem(props: Props) {
  const { photo, size, onPress, showIcons, isProfilePhoto } = props;
  const { t } = useLocale();
  const { colors } = useTheme();
  const rejected = isRejected(photo);
  usePollUntilComplete(props);

  const label = [
    t(isProfilePhoto ? 'Profile photo' : 'Photo'),
    rejected && t('Rejected'),
    !photo.uploadComplete && t('Processing...'),
  ];
  return (
    <Tile size={size} aria-label={label.filter(Boolean).join(', ')} onPress={() => onPress?.()}>
      {photo.uploadComplete && (
        <Picture
          source={photo.thumbnailUrl ? { uri: photo.thumbnailUrl } : null}
          blurhash={photo.blurhash}
          fadeIn={1000}
          style={[StyleSheet.absoluteFill, rejected && styles.rejected]}
        />
      )}
      {photo.uploadComplete === false && <Processing />}
      {showIcons && (
        <View style={styles.badges}>
          {isProfilePhoto && <Badge Glyph={UserIcon} color={colors.pink} />}
          {rejected && <Badge Glyph={ExclamationTriangleIcon} color={colors.error} />}
        </View>
      )}
    </Tile>
  );
}

/** On a disc, so that it shows on any picture. */
function Badge({ Glyph, color }: { Glyph: typeof UserIcon; color: string }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.badge, { backgroundColor: colors.white }]}>
      <Glyph size={18} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  rejected: { opacity: 0.6 },
  badges: { position: 'absolute', top: 8, right: 8, flexDirection: 'row', gap: 4 },
  badge: { padding: 3, borderRadius: 12 },
});
