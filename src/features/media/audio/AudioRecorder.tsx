import { StyleSheet } from 'react-native';
import MicrophoneIcon from 'react-native-heroicons/solid/MicrophoneIcon';
import PaperAirplaneIcon from 'react-native-heroicons/solid/PaperAirplaneIcon';
import StopCircleIcon from 'react-native-heroicons/solid/StopCircleIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { AudioPlayer } from './AudioPlayer';
import { useRecorder } from './useRecorder';

type Props = {
  submitButtonTitle: TextKey;
  /** Gets the URI of a local MPEG-4 file, at every press of the submit button. */
  callback: (uri: string) => void;
  /** The URI of an earlier clip, which a new one replaces. */
  unsent?: string;
  /** The clip is being uploaded. */
  loading?: boolean;
};

/** Records one clip, lets the member hear it back, and hands it over. */
export function AudioRecorder({ submitButtonTitle, callback, unsent, loading }: Props) {
  const { isRecording, clip, toggle } = useRecorder(unsent);

  return (
    <Col alignItems="center" padding={5}>
      <Touchable
        meaning={isRecording ? 'stop' : 'record'}
        disabled={loading && !isRecording}
        onPress={toggle}
        style={styles.toggle}
      >
        {isRecording ? <StopSign /> : <RecordSign again={!!clip} />}
      </Touchable>
      {clip && (
        <>
          <AudioPlayer url={clip.uri} recordedFor={clip.duration} />
          {loading ? <Uploading /> : <Submit title={submitButtonTitle} onPress={() => callback(clip.uri)} />}
        </>
      )}
    </Col>
  );
}

function RecordSign({ again }: { again: boolean }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <>
      <ReadableIcon Icon={MicrophoneIcon} size={38} color={colors.green} />
      <StyledText>{t(again ? 'Tap to Record New' : 'Tap to Record')}</StyledText>
    </>
  );
}

function StopSign() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <>
      <ReadableIcon Icon={StopCircleIcon} size={38} color={colors.red} />
      <StyledText>{t('Recording...')}</StyledText>
      <StyledText size={13} color={colors.gray}>
        {t('Tap to stop')}
      </StyledText>
    </>
  );
}

function Submit({ title, onPress }: { title: TextKey; onPress: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.end}>
      <StyledText color={colors.primary}>{t(title)}</StyledText>
      <ReadableIcon Icon={PaperAirplaneIcon} size={24} color={colors.primary} />
    </Touchable>
  );
}

function Uploading() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row style={styles.end}>
      <StyledText color={colors.gray}>{t('Uploading...')}</StyledText>
      <Spinner size="small" />
    </Row>
  );
}

const styles = StyleSheet.create({
  toggle: { alignItems: 'center', gap: 5 },
  end: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', columnGap: 8, height: 44 },
});
