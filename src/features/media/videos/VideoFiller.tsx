import VideoCameraIcon from 'react-native-heroicons/outline/VideoCameraIcon';
import { Filler, type FillerProps } from '@/features/media/tiles/Filler';

export const VideoFiller = (props: FillerProps) => (
  <Filler Glyph={VideoCameraIcon} text="Add video" {...props} />
);
