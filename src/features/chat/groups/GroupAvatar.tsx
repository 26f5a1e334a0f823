import type { Group } from '@/api/types';
import { Avatar } from '@/ui/pictures/Avatar';

export function GroupAvatar({ group: { photo }, size }: { group: Group; size: number }) {
  return (
    <Avatar
      size={size}
      imageUrl={photo?.thumbnailUrl}
      blurhash={photo?.blurhash}
      defaultAsset="group-thumb.png"
    />
  );
}
