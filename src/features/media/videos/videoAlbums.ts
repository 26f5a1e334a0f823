import { DELETE_PRIVATE_VIDEO, DELETE_VIDEO, ME_PRIVATE_VIDEOS, ME_VIDEOS } from '@/api/main/uploads';

/** The operations behind the member's public and private videos. */
export const videoAlbums = {
  public: { list: ME_VIDEOS, uploadKind: 'video', deletion: DELETE_VIDEO },
  private: { list: ME_PRIVATE_VIDEOS, uploadKind: 'privateVideo', deletion: DELETE_PRIVATE_VIDEO },
} as const;

export type VideoType = keyof typeof videoAlbums;
