import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { settings } from '@/device/settings';
import { StyledText } from '@/ui/text/StyledText';
import { type Camera, inView, type Size } from './camera';

const TILE_SIZE = 256;

function tilesInView(camera: Camera, size: Size) {
  const level = Math.max(0, Math.round(Math.log2(camera.scale / TILE_SIZE)));
  const count = 2 ** level;
  const across = (centre: number, length: number) => {
    const first = Math.max(0, Math.floor((centre - length / 2 / camera.scale) * count));
    const end = Math.min(count, Math.ceil((centre + length / 2 / camera.scale) * count));
    return Array.from({ length: end - first }, (_, index) => first + index);
  };
  // Rounded up, so that no seam opens between two tiles.
  const side = Math.ceil(camera.scale / count) + 1;

  return across(camera.x, size.width).flatMap((column) =>
    across(camera.y, size.height).map((row) => {
      const { x, y } = inView({ x: column / count, y: row / count }, camera, size);
      const uri = settings.MAP_TILE_URL.replace('{z}', `${level}`)
        .replace('{x}', `${column}`)
        .replace('{y}', `${row}`);
      return { uri, box: { left: x, top: y, width: side, height: side } };
    }),
  );
}

export function Tiles({ camera, size }: { camera: Camera; size: Size }) {
  const { paperBg } = useTheme();
  return (
    <>
      {tilesInView(camera, size).map(({ uri, box }) => (
        <Picture key={uri} source={{ uri }} style={[styles.tile, box]} />
      ))}
      {settings.MAP_TILE_CREDIT ? (
        <StyledText size={10} style={[styles.credit, { backgroundColor: paperBg }]}>
          {settings.MAP_TILE_CREDIT}
        </StyledText>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  tile: { position: 'absolute' },
  credit: { position: 'absolute', left: 0, bottom: 0, paddingHorizontal: 8, opacity: 0.8 },
});
