import type { UserModalParams } from '@/core/members/useOpenMember';
import { Picture } from '@/device/pictures/Picture';
import { useWidth, useWindowHeight } from '@/ui/layout/windowSize';

export function UserModal({ photo }: UserModalParams) {
  const size = { width: useWidth() - 40, height: useWindowHeight() - 180 };
  return <Picture source={photo?.url ? { uri: photo.url } : null} blurhash={photo?.blurhash} style={size} />;
}
