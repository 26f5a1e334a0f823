import FilmIcon from 'react-native-heroicons/outline/FilmIcon';
import PhotoIcon from 'react-native-heroicons/outline/PhotoIcon';
import UserIcon from 'react-native-heroicons/outline/UserIcon';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { LinkRow } from '@/ui/lists/LinkList';

declare module '@/core/navigation/routes' {
  interface Routes {
    ModMenuScreen: undefined;
  }
}

const entries = [
  { title: 'Review profile photos', Icon: UserIcon, color: 'pink', route: 'ModProfilePhotos' },
  { title: 'Review public photos', Icon: PhotoIcon, color: 'blue', route: 'ModPublicPhotos' },
  { title: 'Review public videos', Icon: FilmIcon, color: 'blue', route: 'ModPublicVideos' },
  { title: 'Review video reels', Icon: FilmIcon, color: 'pink', route: 'ModReelVideos' },
] as const;

export function ModMenuScreen() {
  const { colors } = useTheme();
  return (
    <ScrollScreen>
      {entries.map(({ color, route, ...row }) => (
        <LinkRow key={route} {...row} iconColor={colors[color]} onPress={() => navigate(route)} />
      ))}
    </ScrollScreen>
  );
}
