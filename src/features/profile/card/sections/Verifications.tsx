import CameraIcon from 'react-native-heroicons/solid/CameraIcon';
import CheckBadgeIcon from 'react-native-heroicons/solid/CheckBadgeIcon';
import PhoneIcon from 'react-native-heroicons/solid/PhoneIcon';
import type { VerificationType } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import type { IconComponent } from '@/ui/icons/ReadableIcon';
import { FacebookIcon, GoogleIcon, InstaIcon, SpotifyIcon, TiktokIcon } from '@/ui/icons/serviceIcons';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

/** Without a text, the line is the service's name, in every language. */
type Line = { Icon: IconComponent; text?: TextKey };

const lines: Partial<Record<VerificationType, Line>> = {
  Phone: { Icon: PhoneIcon, text: 'Verified with phone number' },
  Photo: { Icon: CameraIcon, text: 'Verified with photo' },
  Facebook: { Icon: FacebookIcon },
  Google: { Icon: GoogleIcon },
  Instagram: { Icon: InstaIcon },
  Tiktok: { Icon: TiktokIcon },
  Spotify: { Icon: SpotifyIcon },
};
const unknown: Line = { Icon: CheckBadgeIcon, text: 'Unknown verification' };

export function Verifications({ verifications }: { verifications: VerificationType[] }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Section title={t('Verifications')}>
      <Col padding={0} rowGap={8}>
        {verifications.length === 0 && (
          <StyledText color={colors.gray}>{t('This user has no verifications.')}</StyledText>
        )}
        {verifications.map((verification, place) => {
          const { Icon, text } = lines[verification] ?? unknown;
          return (
            <Row key={place} wrap="nowrap" colGap={8}>
              <Icon size={18} color={colors.blue} />
              <StyledText>{text ? t(text) : verification}</StyledText>
            </Row>
          );
        })}
      </Col>
    </Section>
  );
}
