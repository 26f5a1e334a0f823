import { useQuery } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { ME_INTEGRATIONS } from '@/api/main/me';
import type { SpotifyMedia } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { type MusicEntry, MusicList } from '@/features/profile/card/sections/MusicList';
import { Pending } from '@/ui/feedback/Pending';
import { Col } from '@/ui/layout/Col';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { useWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { SpotifyComponent } from './SpotifyComponent';

declare module '@/core/navigation/routes' {
  interface Routes {
    SpotifyScreen: undefined;
  }
}

export function SpotifyScreen() {
  const { t } = useLocale();
  const { data, error, refetch } = useQuery(ME_INTEGRATIONS);
  const spotify = data?.meIntegrations.spotify;

  if (!spotify?.media) {
    return (
      <ScrollScreen>
        {data ? (
          <StyledText weight={600}>{t('No spotify data found.')}</StyledText>
        ) : (
          <Pending error={error} onRetry={() => refetch()} />
        )}
      </ScrollScreen>
    );
  }
  return (
    <ScrollScreen>
      <PrivateDetail
        label={t('Your Spotify display name')}
        value={spotify.display_name}
        note={t('Your Spotify display name will never be visible to other members.')}
      />
      <PrivateDetail
        label={t('Your Spotify id')}
        value={spotify.id}
        note={t('Your Spotify id will never be visible to other members.')}
      />
      <Music media={spotify.media} />
    </ScrollScreen>
  );
}

function PrivateDetail({ label, value, note }: { label: string; value: string | null; note: string }) {
  const { colors } = useTheme();
  return (
    <Paper padding={15} rowGap={6} alignItems="flex-start">
      <StyledText size={18} weight={600}>
        {label}
      </StyledText>
      <StyledText weight={600} color={colors.gray}>
        {value}
      </StyledText>
      <StyledText size={14} color={colors.gray}>
        {note}
      </StyledText>
    </Paper>
  );
}

const listOf = (entries: MusicEntry[] | null) =>
  entries?.length ? <MusicList entries={entries} pictureSize={40} gap={30} /> : null;

function Music({ media: { recent_track, top_artists, top_tracks } }: { media: SpotifyMedia }) {
  const { t } = useLocale();
  const paperWidth = useWidth() - 40;
  return (
    <>
      <Section heading={t('Recent played track')} whenEmpty={t('No recent played track found.')}>
        {recent_track?.name ? <SpotifyComponent recent={recent_track} paperWidth={paperWidth} /> : null}
      </Section>
      <Section heading={t('Top artists')} whenEmpty={t('No top artists found.')}>
        {listOf(top_artists)}
      </Section>
      <Section heading={t('Top tracks')} whenEmpty={t('No top tracks found.')}>
        {listOf(top_tracks)}
      </Section>
    </>
  );
}

function Section({
  heading,
  whenEmpty,
  children,
}: {
  heading: string;
  whenEmpty: string;
  children: ReactNode;
}) {
  const { colors } = useTheme();
  return (
    <Col paddingLeft={5} paddingRight={5}>
      <StyledText role="heading" size={18} weight={600}>
        {heading}
      </StyledText>
      {children ?? <StyledText color={colors.gray}>{whenEmpty}</StyledText>}
    </Col>
  );
}
