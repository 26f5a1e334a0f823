import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useClose } from '@/core/navigation/useClose';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { CatchThrow } from '@/ui/feedback/CatchThrow';
import { DismissButton } from '@/ui/headers/DismissButton';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';

/** Our own rather than each platform's, so that a header is the same on a phone and in a browser. */
export function StackHeader({ options: { title, headerLeft, headerRight } }: NativeStackHeaderProps) {
  const { headerBg } = useTheme();
  const { top } = useSafeAreaInsets();
  const close = useClose();
  // Sides of equal width keep a title in the centre.
  const side = title ? styles.evenSide : null;
  return (
    <View style={{ paddingTop: top, backgroundColor: headerBg }}>
      <Ground color={headerBg}>
        <View style={styles.bar}>
          <View style={[styles.left, side]}>
            <CatchThrow fallback={() => <DismissButton onPress={close} />}>{headerLeft?.({})}</CatchThrow>
          </View>
          {title ? (
            <View style={styles.centre}>
              <HeaderTitle align="center">{title}</HeaderTitle>
            </View>
          ) : null}
          <View style={[styles.right, side]}>
            <CatchThrow fallback={() => null}>{headerRight?.({})}</CatchThrow>
          </View>
        </View>
      </Ground>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 56, paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center' },
  evenSide: { flex: 1, minWidth: 60 },
  left: { flex: 1, alignItems: 'flex-start' },
  centre: { flexShrink: 1 },
  right: { alignItems: 'flex-end' },
});
