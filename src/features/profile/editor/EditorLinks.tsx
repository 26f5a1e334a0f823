import CameraIcon from 'react-native-heroicons/outline/CameraIcon';
import CheckBadgeIcon from 'react-native-heroicons/outline/CheckBadgeIcon';
import LanguageIcon from 'react-native-heroicons/outline/LanguageIcon';
import type { Me } from '@/api/types';
import { BORDER_RADIUS } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { type Way, wayTo } from '@/core/navigation/routes';
import { audioClick3 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { getLanguage } from '@/features/languages/getLanguage';
import { translateIfKnown } from '@/model/translate';
import { LinkList } from '@/ui/lists/LinkList';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';

const withClick = (way: Way) => () => {
  audioClick3();
  way();
};

/** The head of the editor: the ways to what is edited elsewhere. */
export function EditorLinks({ me, name }: { me: Me; name: string }) {
  const { t, lang } = useLocale();
  const { colors } = useTheme();
  const language = translateIfKnown(t, getLanguage(lang) ?? lang);
  return (
    <>
      <PaperTouchItem
        title={name}
        subtitle={t('Press to upload profile photo')}
        titleWidth="auto"
        icon={<MemberAvatar member={me} size={48} borderWidth={4} borderGradient={colors.gradientLogo} />}
        borderRadius={BORDER_RADIUS}
        onPress={() => openModal('PhotoModal', { type: 'profile' })}
      />
      <LinkList
        links={[
          { title: 'Verify Your Profile', Icon: CheckBadgeIcon, to: wayTo('VerifyScreen') },
          { title: 'My Photos', Icon: CameraIcon, to: withClick(wayTo('PhotosScreen')) },
          {
            title: 'Language',
            value: language,
            Icon: LanguageIcon,
            to: withClick(wayTo('LanguageSettings')),
          },
        ]}
      />
    </>
  );
}
