import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { goBack } from '@/core/navigation/routes';
import type { StyledTheme } from '@/core/theme/themes';
import { hapticImpactLight } from '@/device/system/haptics';
import { DismissButton } from '@/ui/headers/DismissButton';
import { GoBackButton } from '@/ui/headers/GoBackButton';
import { ListPeopleRightHeader } from '@/ui/headers/ListPeopleRightHeader';
import { LogoLeftTitle } from '@/ui/headers/LogoLeftTitle';
import { ModalLeftTitle } from '@/ui/headers/ModalLeftTitle';
import type { HeaderKind, RouteRow } from './routeTable';
import { StackHeader } from './StackHeader';

export const getDefaultScreenOptions = (theme: StyledTheme): NativeStackNavigationOptions => ({
  header: (props) => <StackHeader {...props} />,
  contentStyle: { backgroundColor: theme.screenBg },
});

function dismiss() {
  hapticImpactLight();
  goBack();
}

const headers: Record<
  Exclude<HeaderKind, 'hidden'>,
  (title: string) => { left: ReactNode; centre?: string }
> = {
  title: (title) => ({ left: <DismissButton onPress={dismiss} />, centre: title }),
  back: (title) => ({ left: <GoBackButton onPress={goBack} />, centre: title }),
  leftTitle: (title) => ({ left: <ModalLeftTitle title={title} /> }),
  fullLeftTitle: (title) => ({ left: <ModalLeftTitle title={title} shortTitle={false} /> }),
  area: (title) => ({ left: <LogoLeftTitle title={title} /> }),
  logo: () => ({ left: <LogoLeftTitle logoTitle /> }),
};

export function headerOptions(
  { header, peopleButtons }: RouteRow,
  title: string,
): NativeStackNavigationOptions {
  if (header === 'hidden') return { headerShown: false };

  const { left, centre } = headers[header](title);
  return {
    title: centre,
    headerLeft: () => left,
    headerRight: () => peopleButtons && <ListPeopleRightHeader />,
  };
}
