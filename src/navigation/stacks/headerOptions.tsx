import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { StyledTheme } from '@/core/theme/themes';
import type { RouteRow } from './routeTable';

export const getDefaultScreenOptions = (theme: StyledTheme): NativeStackNavigationOptions => ({
  headerBackVisible: false,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: theme.headerBg },
});

export const headerOptions = ({ header }: RouteRow, title: string): NativeStackNavigationOptions => ({
  headerShown: header !== 'hidden',
  title,
});
