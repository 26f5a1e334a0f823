import BellIcon from 'react-native-heroicons/outline/BellIcon';
import ComputerDesktopIcon from 'react-native-heroicons/outline/ComputerDesktopIcon';
import DevicePhoneMobileIcon from 'react-native-heroicons/outline/DevicePhoneMobileIcon';
import GlobeAltIcon from 'react-native-heroicons/outline/GlobeAltIcon';
import LockClosedIcon from 'react-native-heroicons/outline/LockClosedIcon';
import SpeakerWaveIcon from 'react-native-heroicons/outline/SpeakerWaveIcon';
import UserIcon from 'react-native-heroicons/outline/UserIcon';
import { wayTo } from '@/core/navigation/routes';
import { BulbIcon } from '@/ui/headers/GuideBulb';
import { FilterIcon } from '@/ui/icons/linkIcons';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { type Link, LinkList } from '@/ui/lists/LinkList';

declare module '@/core/navigation/routes' {
  interface Routes {
    Settings: undefined;
  }
}

const links: Link[] = [
  { title: 'User Interface', Icon: ComputerDesktopIcon, to: wayTo('UISettings') },
  { title: 'Audio', Icon: SpeakerWaveIcon, to: wayTo('AudioSettings') },
  { title: 'Change your filters', Icon: FilterIcon, to: wayTo('FilterScreen') },
  { title: 'Devices', Icon: DevicePhoneMobileIcon, to: wayTo('AuthDevices') },
  { title: 'Push notifications', Icon: BellIcon, to: wayTo('NotifSettings') },
  { title: 'App notifications', Icon: BellIcon, to: wayTo('AppNotifSettings') },
  { title: 'Privacy', Icon: LockClosedIcon, to: wayTo('PrivacySettings') },
  { title: 'Language', Icon: GlobeAltIcon, to: wayTo('LanguageSettings') },
  {
    title: 'Onboarding guide',
    Icon: BulbIcon,
    to: wayTo('OnboardingStackScreen', { screen: 'OnboardingWelcome' }),
  },
  { title: 'My Account', Icon: UserIcon, to: wayTo('MyAccountScreen') },
];

export function SettingsScreen() {
  return (
    <ScrollScreen>
      <LinkList links={links} />
    </ScrollScreen>
  );
}
