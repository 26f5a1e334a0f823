import type { ComponentType } from 'react';
import ArrowPathIcon from 'react-native-heroicons/outline/ArrowPathIcon';
import BellIcon from 'react-native-heroicons/outline/BellIcon';
import BoltIcon from 'react-native-heroicons/outline/BoltIcon';
import CameraIcon from 'react-native-heroicons/outline/CameraIcon';
import CheckCircleIcon from 'react-native-heroicons/outline/CheckCircleIcon';
import Cog6ToothIcon from 'react-native-heroicons/outline/Cog6ToothIcon';
import EllipsisHorizontalIcon from 'react-native-heroicons/outline/EllipsisHorizontalIcon';
import EyeIcon from 'react-native-heroicons/outline/EyeIcon';
import FilmIcon from 'react-native-heroicons/outline/FilmIcon';
import HandThumbUpIcon from 'react-native-heroicons/outline/HandThumbUpIcon';
import HeartIcon from 'react-native-heroicons/outline/HeartIcon';
import MagnifyingGlassIcon from 'react-native-heroicons/outline/MagnifyingGlassIcon';
import MapPinIcon from 'react-native-heroicons/outline/MapPinIcon';
import PaperAirplaneIcon from 'react-native-heroicons/outline/PaperAirplaneIcon';
import PencilSquareIcon from 'react-native-heroicons/outline/PencilSquareIcon';
import PlusIcon from 'react-native-heroicons/outline/PlusIcon';
import ShieldCheckIcon from 'react-native-heroicons/outline/ShieldCheckIcon';
import ShoppingBagIcon from 'react-native-heroicons/outline/ShoppingBagIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import UserGroupIcon from 'react-native-heroicons/outline/UserGroupIcon';
import UserIcon from 'react-native-heroicons/outline/UserIcon';
import XMarkIcon from 'react-native-heroicons/outline/XMarkIcon';
import type { TextKey } from '@/model/translate';
import { CustomIcon, type Glyph } from './CustomIcon';
import type { HeaderIconType } from './HeaderIconType';

type IconProps = { size: number; color: string };

function material(iconName: Extract<Glyph, { iconLib: 'MaterialIcons' }>['iconName']) {
  return function MaterialIcon(props: IconProps) {
    return <CustomIcon iconLib="MaterialIcons" iconName={iconName} {...props} />;
  };
}

/** What each kind of header button draws, and what screen readers call it. */
export const headerGlyphs: Record<HeaderIconType, { Icon: ComponentType<IconProps>; name: TextKey }> = {
  Travel: { Icon: PaperAirplaneIcon, name: 'Travel' },
  Notifications: { Icon: BellIcon, name: 'Notifications' },
  AddNew: { Icon: PlusIcon, name: 'Add' },
  Check: { Icon: CheckCircleIcon, name: 'Done' },
  Heart: { Icon: HeartIcon, name: 'Likes' },
  Like: { Icon: HandThumbUpIcon, name: 'Like' },
  Filter: { Icon: material('filter-list'), name: 'Filter' },
  FilterOff: { Icon: material('filter-list-off'), name: 'Filter off' },
  Location: { Icon: MapPinIcon, name: 'Location' },
  Search: { Icon: MagnifyingGlassIcon, name: 'Search' },
  Refresh: { Icon: ArrowPathIcon, name: 'Refresh' },
  Shield: { Icon: ShieldCheckIcon, name: 'Safety' },
  Options: { Icon: EllipsisHorizontalIcon, name: 'Options' },
  Edit: { Icon: PencilSquareIcon, name: 'Edit' },
  Shop: { Icon: ShoppingBagIcon, name: 'Shop' },
  Eye: { Icon: EyeIcon, name: 'View' },
  Settings: { Icon: Cog6ToothIcon, name: 'Settings' },
  Camera: { Icon: CameraIcon, name: 'Camera' },
  Trash: { Icon: TrashIcon, name: 'Delete' },
  Close: { Icon: XMarkIcon, name: 'Close' },
  People: { Icon: UserGroupIcon, name: 'People' },
  Bolt: { Icon: BoltIcon, name: 'Boost' },
  Reel: { Icon: FilmIcon, name: 'Videos' },
  VideoCall: { Icon: material('video-call'), name: 'Video call' },
  User: { Icon: UserIcon, name: 'Profile' },
};
