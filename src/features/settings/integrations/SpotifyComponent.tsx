import { StyleSheet } from 'react-native';
import PlayCircleIcon from 'react-native-heroicons/solid/PlayCircleIcon';
import type { SpotifyMedia } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Cover, openMusic } from '@/features/profile/card/sections/MusicList';
import { Touchable } from '@/ui/controls/Touchable';
import { SpotifyIcon } from '@/ui/icons/serviceIcons';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

type Props = { recent: NonNullable<SpotifyMedia['recent_track']>; paperWidth: number };

/** The track that the member played last. */
export function SpotifyComponent({ recent, paperWidth }: Props) {
  const { t } = useLocale();
  const track = useTrack();
  const { white, dark } = useTheme().colors;

  function play() {
    track('play_spotify_recent_track');
    openMusic(recent);
  }

  return (
    <OnPicture>
      <Row width={paperWidth - 20} wrap="nowrap" colGap={10} borderColor={dark} style={styles.pill}>
        <Cover entry={recent} size={32} />
        <Col flex={1} padding={0} rowGap={2}>
          <Row wrap="nowrap">
            <SpotifyIcon size={20} />
            <StyledText weight={600} color={white}>
              {t('Recently listened to')}
            </StyledText>
          </Row>
          <StyledText size={14} color={white}>
            {recent.name}
          </StyledText>
          <StyledText size={12} color={white}>
            {recent.artist}
          </StyledText>
        </Col>
        <Touchable aria-label={t('Play')} hitSlop={8} onPress={play}>
          <PlayCircleIcon size={32} color={white} />
        </Touchable>
      </Row>
    </OnPicture>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    padding: 10,
    paddingLeft: 15,
    borderRadius: 50,
    borderWidth: 1,
    backgroundColor: 'black',
    opacity: 0.7,
  },
});
