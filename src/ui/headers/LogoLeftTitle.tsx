import smallLogo from '@assets/logo-small.png';
import textLogo from '@assets/logo-text-white.png';
import { Image, StyleSheet, View } from 'react-native';
import { HEADER_ICON_SIZE } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { toggleDrawer, useDrawer } from '@/core/navigation/useDrawer';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Row } from '@/ui/layout/Row';
import { useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';

/** The least widths of a phone, since a header may hold four buttons. */
const ROOM_FOR = { logoAndTitle: 360, largeTitle: 380 };

type Props = { title?: string; logoTitle?: boolean };

/** The left part of an area's header. With the drawer, its button stands in place of the title. */
export function LogoLeftTitle({ title, logoTitle }: Props) {
  const { t } = useLocale();
  const { colors, headerTint } = useTheme();
  const { isDrawerNav } = useDrawer();
  const width = useWidth();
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
    <View style={styles.room}>
      <Row wrap="nowrap" maxWidth={190}>
        {(logoTitle || width >= ROOM_FOR.logoAndTitle) && logo}
        {title ? (
          <StyledText
            role="heading"
            size={width >= ROOM_FOR.largeTitle ? 26 : 22}
            weight={900}
            numberOfLines={1}
            style={styles.title}
          >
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
    </View>
  );
}

const styles = StyleSheet.create({
  // On a narrow phone the title or the text logo gives way to the header's buttons.
  room: { maxWidth: '100%', paddingRight: 6 },
  smallLogo: { width: 40, height: 40 },
  textLogo: { width: 120, height: 40, flexShrink: 1 },
  title: { flexShrink: 1 },
});
