import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import type { CallState } from '@/device/live/call.types';
import { Button } from '@/ui/controls/Button';
import { StyledText } from '@/ui/text/StyledText';
import { CallControls } from './CallControls';
import type { useCall } from './useCall';

type Props = ReturnType<typeof useCall> & { onHangUp: () => void };

/** Why the other member isn't to be seen. */
function noticeOf({ status, other }: CallState) {
  if (status === 'failed') return 'The video call failed.';
  if (status === 'joining') return 'Connecting...';
  if (!other) return 'Waiting for the other member...';
  return other.camera ? undefined : "The other member's camera is off.";
}

/** Our own view of a call: the other member fills it, and the own picture stands in a corner. */
export function CallView({ call, retry, onHangUp, ...state }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const notice = noticeOf(state);

  return (
    <OnPicture>
      {state.other && call?.renderOther()}
      {state.camera && <View style={styles.own}>{call?.renderOwn()}</View>}
      <View aria-live="polite" style={styles.middle}>
        {notice && (
          <StyledText size={18} weight={600} align="center" color={colors.white}>
            {t(notice)}
          </StyledText>
        )}
        {state.status === 'failed' && <Button kind="solid" title={t('Retry')} onPress={retry} />}
      </View>
      <View style={styles.foot}>
        {state.other && !state.other.microphone && (
          <StyledText size={14} align="center" color={colors.white} style={styles.muted}>
            {t("The other member's microphone is off.")}
          </StyledText>
        )}
        <CallControls
          switches={state}
          onToggle={state.status === 'joined' ? call?.toggle : undefined}
          onHangUp={onHangUp}
        />
      </View>
    </OnPicture>
  );
}

const styles = StyleSheet.create({
  own: {
    position: 'absolute',
    top: 16,
    right: 16,
    width: 105,
    height: 140,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.6)',
    overflow: 'hidden',
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 30 },
  foot: { position: 'absolute', left: 16, right: 16, bottom: 30, alignItems: 'center', gap: 16 },
  muted: {
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
