import { useApolloClient } from '@apollo/client/react';
import {
  type DrawerContentComponentProps,
  DrawerContentScrollView,
  useDrawerStatus,
} from '@react-navigation/drawer';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ChevronLeftIcon from 'react-native-heroicons/outline/ChevronLeftIcon';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { type Area, drawnAreas } from '@/core/navigation/areas';
import { useTheme } from '@/core/theme/useTheme';
import { useKeyboardFocus } from '@/device/system/keyboard';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { outOfReach } from '@/ui/outOfReach';
import { StyledText } from '@/ui/text/StyledText';
import { areaLooks } from './areaLooks';
import { createAreaRefreshes } from './areaRefreshes';
import { OwnPicture } from './OwnPicture';

export function CustomDrawerContent({ navigation }: DrawerContentComponentProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const me = useMe();
  const open = useDrawerStatus() === 'open';
  const panel = useRef<View>(null);
  const [refreshes] = useState(() => createAreaRefreshes(client, 'drawer'));

  useKeyboardFocus(panel, open);

  function goTo(area: Area, route: string) {
    refreshes[area]?.();
    navigation.navigate(route);
    // The navigator closes it only for another area.
    navigation.closeDrawer();
  }

  return (
    <View ref={panel} role="navigation" tabIndex={-1} style={styles.panel} {...outOfReach(!open)}>
      <DrawerContentScrollView>
        <Touchable aria-label={t('Close')} onPress={() => navigation.closeDrawer()} style={styles.close}>
          <ReadableIcon Icon={ChevronLeftIcon} size={30} color={colors.gray} />
        </Touchable>
        <View style={styles.picture}>{me && <OwnPicture me={me} size={100} />}</View>
        {drawnAreas('drawer').map(({ area, route }) => {
          const look = areaLooks[area];
          const icon = look?.icon({ size: 30, gradients: colors[look.gradient] });
          return (
            look && (
              <CustomDrawerItem
                key={area}
                icon={icon}
                title={t(look.title)}
                onPress={() => goTo(area, route)}
              />
            )
          );
        })}
      </DrawerContentScrollView>
    </View>
  );
}

function CustomDrawerItem({ icon, title, onPress }: { icon: ReactNode; title: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.item}>
      {icon}
      <StyledText size={20} weight={900}>
        {title}
      </StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
  close: { alignSelf: 'flex-end', padding: 7 },
  picture: { height: 100, marginBottom: 20, alignItems: 'center' },
  item: { width: 240, padding: 12, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
