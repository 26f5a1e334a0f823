import { StyleSheet, View } from 'react-native';
import MicrophoneIcon from 'react-native-heroicons/solid/MicrophoneIcon';
import VideoCameraIcon from 'react-native-heroicons/solid/VideoCameraIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { Call, Switches } from '@/device/live/call.types';
import { hapticImpactLight } from '@/device/system/haptics';
import { Touchable } from '@/ui/controls/Touchable';
import { CentredPulse } from '@/ui/widgets/Pulse';

export type Hosting = Switches & Pick<Call, 'toggle'>;

const switches = [
  { device: 'microphone', label: 'Microphone', Icon: MicrophoneIcon, size: 30 },
  { device: 'camera', label: 'Camera', Icon: VideoCameraIcon, size: 50 },
] as const;

export function HostControls({ toggle, ...on }: Hosting) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View style={styles.line}>
      {switches.map(({ device, label, Icon, size }) => (
        <Touchable
          key={device}
          role="checkbox"
          aria-label={t(label)}
          aria-checked={on[device]}
          onPress={() => {
            hapticImpactLight();
            toggle(device);
          }}
          style={[styles.disc, { width: size + 20, height: size + 20 }]}
        >
          {device === 'camera' && !on.camera && <CentredPulse size={100} delay={100} />}
          <View>
            <Icon size={size} color={on[device] ? colors.purple : colors.gray} />
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
