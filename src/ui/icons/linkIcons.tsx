import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { CustomIcon } from './CustomIcon';
import { GradientIcon } from './GradientIcon';
import type { IconProps } from './ReadableIcon';

export function FilterIcon(props: IconProps) {
  return <CustomIcon iconLib="MaterialIcons" iconName="filter-list" {...props} />;
}

export function CoinsIcon({ size }: IconProps) {
  const { gradientGold, yellow } = useTheme().colors;
  const coins = { iconLib: 'FontAwesome5', iconName: 'coins', size } as const;
  return (
    <View>
      {/* Without a shadow the gold would vanish in the yellow theme. */}
      <View style={styles.shadow}>
        <CustomIcon {...coins} color={yellow} />
      </View>
      <GradientIcon {...coins} gradients={gradientGold} />
    </View>
  );
}

export function ReelsIcon({ size }: IconProps) {
  const { gradientLogo } = useTheme().colors;
  return <GradientIcon iconLib="Ion" iconName="videocam" size={size} gradients={gradientLogo} />;
}

const styles = StyleSheet.create({ shadow: { position: 'absolute', top: 1.5, left: 1 } });
