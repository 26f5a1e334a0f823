import type { Me } from '@/api/types';
import { Avatar, type AvatarProps } from '@/ui/pictures/Avatar';

export function OwnPicture({ me: { profilePhoto }, ...look }: AvatarProps & { me: Me }) {
  return (
    <Avatar
      imageUrl={profilePhoto?.thumbnailUrl}
      blurhash={profilePhoto?.blurhash}
      defaultAsset="profile.png"
      {...look}
    />
  );
}
