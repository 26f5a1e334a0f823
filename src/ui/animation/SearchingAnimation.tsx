import type { LottieSource } from '@/device/views/LottiePlayer.types';
import { Animation } from '@/ui/animation/Animation';

const icon_searching_darkmode: LottieSource = () => import('@assets/animations/searching.json');

/** Above the words of an empty list of people. */
export function SearchingAnimation({ size }: { size: number }) {
  return <Animation source={icon_searching_darkmode} autoPlay loop width={size} height={size} />;
}
