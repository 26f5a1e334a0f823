import { View, type ViewProps, type ViewStyle } from 'react-native';
import { OnPicture } from '@/core/theme/Ground';
import { withLook } from './look';

const look: ViewStyle = {
  width: '100%',
  height: '100%',
  padding: 20,
  paddingTop: 80,
  backgroundColor: 'rgba(0, 0, 0, 0.8)',
};

/** No view uses it. */
export function Backdrop(props: ViewProps) {
  return (
    <OnPicture>
      <View {...withLook(look, props)} />
    </OnPicture>
  );
}
