import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { createElement } from 'react';
import { screenOf } from '@/navigation/screenRegistry';
import { headerOptions } from './headerOptions';
import type { RouteTable } from './routeTable';

export const Stack = createNativeStackNavigator<ParamListBase>();

/** The screens of a table, for a `Stack.Navigator`. A route that has no screen yet isn't registered. */
export function stackScreens(
  table: RouteTable,
  t: (key: string) => string,
  modal?: NativeStackNavigationOptions,
) {
  return Object.entries(table).map(([name, row]) => {
    const screen = screenOf(name);
    const options = { ...headerOptions(row, row.title ? t(row.title) : ''), ...(row.modal && modal) };
    return (
      screen && (
        <Stack.Screen key={name} name={name} options={options}>
          {({ route }) => createElement(screen, route.params)}
        </Stack.Screen>
      )
    );
  });
}
