import type { PhotoFragment } from '@/api/types';
import { useMe } from '@/core/members/useMe';
import { CardFeed } from '@/ui/layout/CardFeed';
import { PhotoFiller, PhotoFillers } from './PhotoFiller';
import { PhotoItem } from './PhotoItem';
import { usePhotoOptions } from './usePhotoOptions';

type Props = {
  photos: readonly PhotoFragment[];
  /** A tile's width. */
  size: number;
  /** Fewer photos are filled up to this number with "Add photo" tiles; one more always follows. */
  fillTo?: number;
  onAdd: () => void;
  onDeleted?: () => void;
};

/** The member's own photos, public or private, each with its options. */
export function PhotoGrid({ photos, size, fillTo = 5, onAdd, onDeleted }: Props) {
  const me = useMe();
  return (
    <CardFeed>
      {photos.map((photo) => (
        <OwnPhoto
          key={photo.uploadId}
          photo={photo}
          size={size}
          isProfilePhoto={photo.uploadId === me?.profilePhotoUploadId}
          onDeleted={onDeleted}
        />
      ))}
      <PhotoFillers amount={fillTo - photos.length} size={size} onPress={onAdd} />
      <PhotoFiller size={size} onPress={onAdd} />
    </CardFeed>
  );
}

type OwnPhotoProps = Pick<Props, 'size' | 'onDeleted'> & { photo: PhotoFragment; isProfilePhoto: boolean };

function OwnPhoto({ photo, size, isProfilePhoto, onDeleted }: OwnPhotoProps) {
  const openOptions = usePhotoOptions(photo, isProfilePhoto, onDeleted);
  return (
    <PhotoItem
      photo={photo}
      size={size}
      showIcons
      isProfilePhoto={isProfilePhoto}
      isPrivatePhoto={photo.isPrivate}
      onPress={openOptions}
    />
  );
}
