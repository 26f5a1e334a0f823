import CameraIcon from 'react-native-heroicons/outline/CameraIcon';
import { Filler, type FillerProps } from '@/features/media/tiles/Filler';

export const PhotoFiller = (props: FillerProps) => <Filler Glyph={CameraIcon} text="Add photo" {...props} />;
