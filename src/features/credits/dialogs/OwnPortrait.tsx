import { useMe } from '@/core/members/useMe';
import { Avatar } from '@/ui/pictures/Avatar';

export function OwnPortrait() {
  const photo = useMe()?.profilePhoto;
  return (
    <Avatar size={150} imageUrl={photo?.thumbnailUrl} blurhash={photo?.blurhash} defaultAsset="profile.png" />
  );
}
