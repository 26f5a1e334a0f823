import GlobeAltIcon from 'react-native-heroicons/outline/GlobeAltIcon';
import HandThumbUpIcon from 'react-native-heroicons/outline/HandThumbUpIcon';
import PencilIcon from 'react-native-heroicons/outline/PencilIcon';
import { productPage } from '@/core/addresses';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { giveRating, writeReview } from '@/core/useReview';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { LinkRow } from '@/ui/lists/LinkList';
import { DeleteAccountRow } from './DeleteAccountRow';

declare module '@/core/navigation/routes' {
  interface Routes {
    SupportScreen: undefined;
  }
}

const pages = ['Privacy Policy', 'Terms', 'Cookies', 'Ghosting'] as const;

export function SupportScreen() {
  const { colors, name } = useTheme();
  return (
    <ScrollScreen>
      {pages.map((title) => (
        <LinkRow
          key={title}
          title={title}
          Icon={GlobeAltIcon}
          iconColor={colors.blue}
          onPress={() => navigate('WebScreen', { url: productPage(title, name) })}
        />
      ))}
      <LinkRow title="Give Rating" Icon={HandThumbUpIcon} iconColor={colors.pink} onPress={giveRating} />
      <LinkRow title="Write Review" Icon={PencilIcon} iconColor={colors.purple} onPress={writeReview} />
      <DeleteAccountRow />
    </ScrollScreen>
  );
}
