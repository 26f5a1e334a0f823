import { StyleSheet } from 'react-native';
import type { User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { track } from '@/core/telemetry/useAmplitude';
import { appLogger } from '@/device/log';
import { SpotifyIcon } from '@/ui/icons/serviceIcons';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { type MusicEntry, MusicList } from './MusicList';
import { Section } from './Section';

function hasImage({ name, image }: MusicEntry) {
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

function TopList({ title, entries, event }: { title: string; entries: MusicEntry[]; event: string }) {
  return (
    <Col padding={0} marginTop={20}>
      <StyledText weight={600}>{title}</StyledText>
      <MusicList entries={entries} pictureSize={32} gap={35} onOpen={() => track(event, {})} />
    </Col>
  );
}

const styles = StyleSheet.create({ yielding: { flexShrink: 1 } });
