import { File, Paths } from 'expo-file-system';
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import Svg, { FeColorMatrix, Filter, Image } from 'react-native-svg';
import { captureRef } from 'react-native-view-shot';
import type { FilteredPictureProps } from './FilteredPicture.types';

export function FilteredPicture({ uri, matrix, size, ref }: FilteredPictureProps) {
  const view = useRef<View>(null);

  useImperativeHandle(ref, () => ({
    async take(fileName) {
      const png = await captureRef(view, { format: 'png', quality: 1, result: 'base64' });
      const file = new File(Paths.cache, fileName);
      file.create({ overwrite: true });
      file.write(png, { encoding: 'base64' });
      return file.uri;
    },
  }));

  return (
    <View ref={view} collapsable={false}>
      <Svg width={size} height={size}>
        <Filter id="colors">
          <FeColorMatrix type="matrix" values={matrix} />
        </Filter>
        <Image
          href={{ uri }}
          width={size}
          height={size}
          preserveAspectRatio="xMidYMid slice"
          filter="url(#colors)"
        />
      </Svg>
    </View>
  );
}
