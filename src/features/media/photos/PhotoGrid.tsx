import type { PhotoFragment } from '@/api/types';
import { useMe } from '@/core/members/useMe';
import { BareTile } from '@/features/media/tiles/Tile';
import { TileGrid } from '@/features/media/tiles/TileGrid';
import { PhotoFiller } from './PhotoFiller';
import { PhotoItem } from './PhotoItem';
import { usePhotoOptions } from './usePhotoOptions';

type Props = {
  /** Bare tiles stand there until they are known. */
  photos: readonly PhotoFragment[] | undefined;
  /** A tile's width. */
  size: number;
  fillTo?: number;
  onAdd: () => void;
  onDeleted?: () => void;
};

/** The member's own photos, public or private, each with its options. */
export function PhotoGrid({ photos, size, fillTo, onAdd, onDeleted }: Props) {
  const me = useMe();
  return (
    <TileGrid
      fillTo={fillTo}
      filler={photos ? <PhotoFiller size={size} onPress={onAdd} /> : <BareTile size={size} />}
    >
      {(photos ?? []).map((photo) => (
        <OwnPhoto
          key={photo.uploadId}
          photo={photo}
          size={size}
          isProfilePhoto={photo.uploadId === me?.profilePhotoUploadId}
          onDeleted={onDeleted}
        />
      ))}
    </TileGrid>
  );
}

type OwnPhotoProps = Pick<Props, 'size' | 'onDeleted'> & { photo: PhotoFragment; isProfilePhoto: boolean };

function OwnPhoto({ photo, size, isProfilePhoto, onDeleted }: OwnPhotoProps) {
  const showOptions = usePhotoOptions(photo, isProfilePhoto, onDeleted);
  return (
    <PhotoItem
      photo={photo}
      size={size}
      showIcons
      isProfilePhoto={isProfilePhoto}
      isPrivatePhoto={photo.isPrivate}
      onPress={showOptions}
    />
  );
}
