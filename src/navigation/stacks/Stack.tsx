import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentProps, createElement } from 'react';
import { areasRoute } from '@/core/navigation/areas';
import { useTheme } from '@/core/theme/useTheme';
import type { Translate } from '@/model/translate';
import { AboveNetworkIndicator } from '@/navigation/NetworkIndicator';
import { screenOf } from '@/navigation/screenRegistry';
import { CatchThrow } from '@/ui/feedback/CatchThrow';
import { getDefaultScreenOptions, headerOptions } from './headerOptions';
import type { RouteTable } from './routeTable';
import { startAfresh } from './startAfresh';
import { ThrownScreen } from './ThrownScreen';

export const Stack = createNativeStackNavigator<ParamListBase>();

export const asModal: NativeStackNavigationOptions = { presentation: 'containedModal' };

type Props = Pick<ComponentProps<typeof Stack.Navigator>, 'children' | 'screenListeners'>;

/** Every stack of the app: it catches a screen that throws, and starts afresh one that is opened anew. */
export function StackNavigator(props: Props) {
  const theme = useTheme();
  return (
    <Stack.Navigator
      screenOptions={getDefaultScreenOptions(theme)}
      screenLayout={({ children, route }) => {
        const screen = (
          <CatchThrow fallback={(alert) => <ThrownScreen>{alert}</ThrownScreen>}>{children}</CatchThrow>
        );
        // The tab bar is in there: the screens above it have an indicator each.
        if (route.name === areasRoute.tabs) return screen;
        return <AboveNetworkIndicator>{screen}</AboveNetworkIndicator>;
      }}
      UNSTABLE_router={startAfresh}
      {...props}
    />
  );
}

/** The screens of a table, for a `StackNavigator`. */
export function stackScreens(table: RouteTable, t: Translate) {
  return Object.entries(table).map(([name, row]) => {
    const screen = screenOf(name);
    const options = { ...headerOptions(row, row.title ? t(row.title) : ''), ...(row.modal && asModal) };
    return (
      screen && (
        <Stack.Screen key={name} name={name} options={options}>
          {({ route }) => createElement(screen, route.params)}
        </Stack.Screen>
      )
    );
  });
}
