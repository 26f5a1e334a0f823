import { StyleSheet } from 'react-native';
import { openModal } from '@/core/navigation/dialogs';
import { Picture } from '@/device/pictures/Picture';
import { Touchable } from '@/ui/controls/Touchable';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

/** An artist or a track. */
export type MusicEntry = { name: string | null; image: string | null; external_url: string | null };

export const openMusic = ({ external_url }: MusicEntry) =>
  openModal('WebViewModal', { url: external_url ?? '' });

export function Cover({ entry: { image }, size }: { entry: MusicEntry; size: number }) {
  return (
    <Picture source={image ? { uri: image } : null} style={{ width: size, height: size, borderRadius: 4 }} />
  );
}

type Props = { entries: MusicEntry[]; pictureSize: number; gap: number; onOpen?: () => void };

export function MusicList({ entries, pictureSize, gap, onOpen }: Props) {
  function open(entry: MusicEntry) {
    onOpen?.();
    openMusic(entry);
  }

  return (
    <Row width="100%" colGap={gap}>
      {entries.map((entry, place) => (
        <Touchable key={place} onPress={() => open(entry)} style={styles.entry}>
          <Cover entry={entry} size={pictureSize} />
          <StyledText size={14} weight={600} numberOfLines={1} style={styles.yielding}>
            {entry.name}
          </StyledText>
        </Touchable>
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  yielding: { flexShrink: 1 },
  entry: { width: 150, flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
