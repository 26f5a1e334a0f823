import { StyleSheet, View } from 'react-native';
import MicrophoneIcon from 'react-native-heroicons/solid/MicrophoneIcon';
import PhoneXMarkIcon from 'react-native-heroicons/solid/PhoneXMarkIcon';
import VideoCameraIcon from 'react-native-heroicons/solid/VideoCameraIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { CallDevice, Switches } from '@/device/live/call.types';
import { Touchable } from '@/ui/controls/Touchable';
import { Row } from '@/ui/layout/Row';

type Props = {
  switches: Switches;
  /** Without it the switches rest. */
  onToggle?: (device: CallDevice) => void;
  onHangUp: () => void;
};

const ICON_SIZE = 28;

const devices = [
  { device: 'microphone', label: 'Microphone', Icon: MicrophoneIcon },
  { device: 'camera', label: 'Camera', Icon: VideoCameraIcon },
] as const;

export function CallControls({ switches, onToggle, onHangUp }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row wrap="nowrap" colGap={24}>
      {devices.map(({ device, label, Icon }) => (
        <Touchable
          key={device}
          role="checkbox"
          aria-label={t(label)}
          aria-checked={switches[device]}
          disabled={!onToggle}
          onPress={() => onToggle?.(device)}
          style={[styles.disc, switches[device] ? styles.smoked : { backgroundColor: colors.white }]}
        >
          <Icon size={ICON_SIZE} color={switches[device] ? colors.white : colors.red} />
          {!switches[device] && (
            <View style={[styles.stroke, { backgroundColor: colors.red, borderColor: colors.white }]} />
          )}
        </Touchable>
      ))}
      <Touchable
        aria-label={t('Hang up')}
        onPress={() => onHangUp()}
        style={[styles.disc, { backgroundColor: colors.red }]}
      >
        <PhoneXMarkIcon size={ICON_SIZE} color={colors.white} />
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  disc: { width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
  smoked: { backgroundColor: 'rgba(70, 70, 70, 0.75)' },
  stroke: {
    position: 'absolute',
    width: 40,
    height: 6,
    borderWidth: 1.5,
    borderRadius: 3,
    transform: [{ rotate: '45deg' }],
  },
});
