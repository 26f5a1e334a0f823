import GlobeAltIcon from 'react-native-heroicons/outline/GlobeAltIcon';
import { WEB_ORIGIN } from '@/core/addresses';
import { useLocale } from '@/core/language/useLocale';
import { leaveDialogs } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PolicyModal: undefined;
  }
}

const pages = { 'Privacy Policy': '/app/privacy', Terms: '/app/terms', Cookies: '/app/cookies' };

export function PolicyModal() {
  const { t } = useLocale();
  const { colors, name } = useTheme();
  const open = (path: string) =>
    leaveDialogs(() => navigate('WebScreen', { url: `${WEB_ORIGIN}${path}?theme=${name}` }));

  return (
    <PaperModal>
      <Col padding={0} alignItems="center">
        {Object.entries(pages).map(([title, path]) => (
          <PaperTouchItem
            key={path}
            title={t(title)}
            icon={<GlobeAltIcon size={32} color={colors.blue} />}
            onPress={() => open(path)}
          />
        ))}
      </Col>
    </PaperModal>
  );
}
