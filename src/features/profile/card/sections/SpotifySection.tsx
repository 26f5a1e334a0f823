import { StyleSheet } from 'react-native';
import type { User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { track } from '@/core/telemetry/useAmplitude';
import { appLogger } from '@/device/log';
import { Picture } from '@/device/pictures/Picture';
import { Touchable } from '@/ui/controls/Touchable';
import { SpotifyIcon } from '@/ui/icons/serviceIcons';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

type Entry = { name: string; image: string | null; external_url: string | null };

function hasImage({ name, image }: Entry) {
  if (!image) appLogger.debug('No image for artist', name);
  return Boolean(image);
}

export function SpotifySection({ user }: { user: User }) {
  const { t } = useLocale();
  const artists = user.spotify?.media?.top_artists ?? [];
  const tracks = user.spotify?.media?.top_tracks ?? [];
  if (artists.length === 0 && tracks.length === 0) return null;

  return (
    <Section>
      <Row width="100%" wrap="nowrap" colGap={10} marginTop={20}>
        <SpotifyIcon size={40} />
        <StyledText role="heading" size={15} style={styles.yielding}>
          {t('Listens to this music at Spotify')}
        </StyledText>
      </Row>
      {artists.length > 0 && (
        <TopList
          title={t('Top artists')}
          entries={artists.filter(hasImage)}
          event="play_spotify_top_artist"
        />
      )}
      {tracks.length > 0 && (
        <TopList title={t('Top tracks')} entries={tracks} event="play_spotify_top_track" />
      )}
    </Section>
  );
}

function TopList({ title, entries, event }: { title: string; entries: Entry[]; event: string }) {
  function open({ external_url }: Entry) {
    track(event, {});
    openModal('WebViewModal', { url: external_url ?? '' });
  }

  return (
    <Col padding={0} marginTop={20}>
      <StyledText weight={600}>{title}</StyledText>
      <Row width="100%" colGap={35}>
        {entries.map((entry, place) => (
          <Touchable key={place} onPress={() => open(entry)} style={styles.entry}>
            <Picture source={entry.image ? { uri: entry.image } : null} style={styles.picture} />
            <StyledText size={14} weight={600} numberOfLines={1} style={styles.yielding}>
              {entry.name}
            </StyledText>
          </Touchable>
        ))}
      </Row>
    </Col>
  );
}

const styles = StyleSheet.create({
  yielding: { flexShrink: 1 },
  entry: { width: 150, flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 32, height: 32, borderRadius: 4 },
});
