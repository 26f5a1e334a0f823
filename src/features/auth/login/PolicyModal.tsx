import GlobeAltIcon from 'react-native-heroicons/outline/GlobeAltIcon';
import { productPage } from '@/core/addresses';
import { useLocale } from '@/core/language/useLocale';
import { leaveDialogs } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { useIsNarrow } from '@/ui/layout/windowSize';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PolicyModal: undefined;
  }
}

const pages = ['Privacy Policy', 'Terms', 'Cookies'] as const;

export function PolicyModal() {
  const { t } = useLocale();
  const { colors, name } = useTheme();
  const narrow = useIsNarrow();
  const open = (url: string) => leaveDialogs(() => navigate('WebScreen', { url }));

  return (
    <PaperModal>
      <Col padding={0} alignItems="center">
        {pages.map((title) => (
          <PaperTouchItem
            key={title}
            title={t(title)}
            icon={!narrow && <ReadableIcon Icon={GlobeAltIcon} size={32} color={colors.blue} />}
            onPress={() => open(productPage(title, name))}
          />
        ))}
      </Col>
    </PaperModal>
  );
}
