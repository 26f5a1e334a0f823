/*
 * Shows the picture of a live gift, scaled to fit whole into a square of `size`, with the
 * translated gift as its label.
 */
import type { LiveGift } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { Picture } from '@/device/pictures/Picture';
import { getAssetImageSource } from '@/ui/imageSources';
import { giftImage } from './gifts';

export function GiftImage({ gift, size }: { gift: LiveGift; size: number }) {
  const { t } = useLocale();
  return (
    <Picture
      source={getAssetImageSource(giftImage(gift))}
      fit="contain"
      label={t(gift)}
      style={{ width: size, height: size }}
    />
  );
}
