import PlayCircleIcon from 'react-native-heroicons/solid/PlayCircleIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Animation } from '@/ui/animation/Animation';
import { AUDIO_PLAYING_ANIMATION } from '@/ui/animation/documents';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { useSound } from './useSound';

const ICON_SIZE = 38;

type Props = {
  /** An address or a local file's URI. */
  url: string;
  /** In milliseconds: stands in where the platform tells no length. */
  recordedFor?: number;
};

/** One voice clip, with its length. */
export function AudioPlayer({ url, recordedFor }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { isPlaying, duration = recordedFor, startPlaying, stopPlaying } = useSound(url);

  return (
    <Row wrap="nowrap" colGap={8}>
      <Touchable aria-label={t(isPlaying ? 'Stop' : 'Play')} onPress={isPlaying ? stopPlaying : startPlaying}>
        {isPlaying ? (
          <Animation source={AUDIO_PLAYING_ANIMATION} autoPlay loop width={ICON_SIZE} height={ICON_SIZE} />
        ) : (
          <ReadableIcon Icon={PlayCircleIcon} size={ICON_SIZE} color={colors.blue} />
        )}
      </Touchable>
      <StyledText size={18} color={colors.blue}>
        {t('Audio')}
      </StyledText>
      {duration !== undefined && (
        <StyledText size={18} color={colors.gray}>{`${Math.round(duration / 1000)}s`}</StyledText>
      )}
    </Row>
  );
}
