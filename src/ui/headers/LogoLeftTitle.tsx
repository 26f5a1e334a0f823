import smallLogo from '@assets/logo-small.png';
import textLogo from '@assets/logo-text-white.png';
import { Image, StyleSheet } from 'react-native';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { toggleDrawer, useDrawer } from '@/core/navigation/useDrawer';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

type Props = { title?: string; logoTitle?: boolean };

/** The left part of an area's header. With the drawer, its button stands in place of the title. */
export function LogoLeftTitle({ title, logoTitle }: Props) {
  const { t } = useLocale();
  const { colors, headerTint } = useTheme();
  const { isDrawerNav } = useDrawer();
  const logo = <Picture source={smallLogo} fit="contain" style={styles.smallLogo} />;

  if (isDrawerNav) {
    return (
      <Touchable aria-label={t('Open navigation')} onPress={toggleDrawer}>
        <Row wrap="nowrap" width={95}>
          {logo}
          <GradientIcon
            iconLib="Ion"
            iconName="menu"
            size={HEADER_ICON_SIZE}
            gradients={colors.gradientPrimary}
          />
        </Row>
      </Touchable>
    );
  }
  return (
    <Row wrap="nowrap" maxWidth={190}>
      {logo}
      {title ? (
        <StyledText role="heading" size={26} weight={900} numberOfLines={1} style={styles.title}>
          {title}
        </StyledText>
      ) : null}
      {logoTitle && (
        <Image
          source={textLogo}
          resizeMode="contain"
          tintColor={headerTint}
          accessibilityLabel="Talvoren"
          style={styles.textLogo}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  smallLogo: { width: 40, height: 40 },
  textLogo: { width: 120, height: 40 },
  title: { flexShrink: 1 },
});
