import { StyleSheet } from 'react-native';
import { useApplovinMAX } from '@/core/ads/useApplovinMAX';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import { APP_VERSION, settings } from '@/device/settings';
import { Touchable } from '@/ui/controls/Touchable';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';
import { moderatorLinks } from './menuEntries';

export function MenuFooter() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { showMediationDebugger } = useApplovinMAX();
  const links = useMe()?.moderator ? moderatorLinks(showMediationDebugger) : [];
  return (
    <Col alignItems="center" rowGap={4}>
      <StyledText size={13} align="center" style={styles.quiet}>
        {t('App version')} {APP_VERSION}
      </StyledText>
      <StyledText size={13} align="center" style={styles.quiet}>
        {t('Developed with Love by')} {settings.MAKER_NAME}
      </StyledText>
      {links.map(({ title, to }) => (
        <Touchable key={title} onPress={to} style={styles.link}>
          <StyledText weight={600} align="center" color={colors.blue}>
            {t(title)}
          </StyledText>
        </Touchable>
      ))}
    </Col>
  );
}

// The themes' gray can't be read on the tinted grounds.
const styles = StyleSheet.create({ quiet: { opacity: 0.7 }, link: { padding: 12 } });
