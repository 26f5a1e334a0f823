import type { TiktokMedia } from '../../generated/schema';
import { samplePicture } from '../../media/samples';

/** What a linked account holds. Its addresses are paths on this server. */
export const sampleTiktoks = (): TiktokMedia[] =>
  (['sunset', 'city', 'balloons', 'forest'] as const).map((scene) => ({
    id: scene,
    embed_link: `/embedded/${scene}`,
    cover_image_url: samplePicture(scene).thumbnailPath,
  }));
