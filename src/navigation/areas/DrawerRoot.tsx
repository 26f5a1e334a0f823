import {
  createDrawerNavigator,
  type DrawerContentComponentProps,
  useDrawerProgress,
  useDrawerStatus,
} from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLocale } from '@/core/language/useLocale';
import { drawnAreas } from '@/core/navigation/areas';
import { nothingToDo } from '@/core/navigation/onDemand';
import { useTheme } from '@/core/theme/useTheme';
import { useKeyboardFocus } from '@/device/system/keyboard';
import { AreaStack } from '@/navigation/stacks/AreaStack';
import { claimPress } from '@/ui/controls/claimPress';
import { outOfReach } from '@/ui/outOfReach';
import { CustomDrawerContent } from './CustomDrawerContent';

const Drawer = createDrawerNavigator<ParamListBase>();

export function DrawerRoot() {
  const { t } = useLocale();
  const { headerBg, headerIconCircle } = useTheme();
  return (
    <Drawer.Navigator
      drawerContent={(props) => <LaterDrawerContent {...props} />}
      screenLayout={({ children }) => <BehindDrawer>{children}</BehindDrawer>}
      screenOptions={{
        headerShown: false,
        // In the dark theme only its edge tells the panel from the screen.
        drawerStyle: {
          width: 280,
          backgroundColor: headerBg,
          borderRightWidth: 1,
          borderRightColor: headerIconCircle,
        },
        overlayAccessibilityLabel: t('Close'),
      }}
    >
      {drawnAreas('drawer').map(({ area, route }) => (
        <Drawer.Screen key={route} name={route}>
          {() => <AreaStack area={area} />}
        </Drawer.Screen>
      ))}
    </Drawer.Navigator>
  );
}

/** Nobody sees it at first. Until it is opened or pulled out, it leaves the start to the screen in front of it. */
function LaterDrawerContent(props: DrawerContentComponentProps) {
  const open = useDrawerStatus() === 'open';
  const [drawn, setDrawn] = useState(false);
  if (open && !drawn) setDrawn(true);
  useEffect(() => void nothingToDo().then(() => setDrawn(true)), []);
  // The dimmed ground beside the panel has no press of its own to claim.
  useEffect(() => {
    if (!open) claimPress('drawer');
  }, [open]);
  return drawn ? <CustomDrawerContent {...props} /> : <AwaitPull onPull={() => setDrawn(true)} />;
}

/** The drawer counts as open only once it is let go. */
function AwaitPull({ onPull }: { onPull: () => void }) {
  const progress = useDrawerProgress();
  useAnimatedReaction(
    () => progress.get() > 0,
    (isOut) => {
      if (isOut) scheduleOnRN(onPull);
    },
  );
  return null;
}

function BehindDrawer({ children }: { children: ReactNode }) {
  const covered = useDrawerStatus() === 'open';
  const area = useRef<View>(null);
  useKeyboardFocus(area, !covered);
  return (
    <View ref={area} tabIndex={-1} style={styles.area} {...outOfReach(covered)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
