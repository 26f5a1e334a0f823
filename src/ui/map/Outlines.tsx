import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/core/theme/useTheme';
import { appLogger } from '@/device/log';
import { StyledText } from '@/ui/text/StyledText';
import type { Atlas } from './atlas';
import type { Camera, Size } from './camera';
import { LABEL_HEIGHT, labelsInView, landPath, townDots } from './drawing';

/** The atlas is large, so it loads only when a map is drawn. */
function useAtlas() {
  const [atlas, setAtlas] = useState<Atlas>();
  useEffect(() => {
    import('./atlas').then(
      (loaded) => setAtlas(loaded.atlas),
      (error) => appLogger.error('Could not load the atlas', error),
    );
  }, []);
  return atlas;
}

/** Coasts, borders and the names that have room. */
export function Outlines({ camera, size }: { camera: Camera; size: Size }) {
  const { map } = useTheme();
  const atlas = useAtlas();
  if (!atlas) return null;

  const labels = labelsInView(atlas, camera, size);
  return (
    <>
      <Svg width={size.width} height={size.height}>
        <Path
          d={landPath(atlas.rings, camera, size)}
          fill={map.land}
          stroke={map.border}
          strokeWidth={0.7}
          strokeLinejoin="round"
        />
        <Path d={townDots(labels)} stroke={map.town} strokeWidth={4.5} strokeLinecap="round" />
      </Svg>
      {labels.map(({ key, name, isTown, x, top, width }) => (
        <StyledText
          key={key}
          size={isTown ? 11 : 10}
          weight={isTown ? 500 : 700}
          color={isTown ? map.town : map.country}
          align="center"
          allowFontScaling={false}
          style={[styles.label, { left: x - width, width: 2 * width, top }]}
        >
          {name}
        </StyledText>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ label: { position: 'absolute', lineHeight: LABEL_HEIGHT } });
