import themeDark from '@assets/themeDark.png';
import themeLight from '@assets/themeLight.png';
import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { Touchable } from '@/ui/controls/Touchable';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { themeLabels } from './themeLabels';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ThemeModal: undefined;
  }
}

const choices = [
  { theme: 'light', picture: themeLight },
  { theme: 'dark', picture: themeDark },
] as const;

function prefer(theme: 'light' | 'dark') {
  useUiStore.getState().setPreferredTheme(theme);
  useAuthStore.getState().setTheme(theme);
  closeAllModals();
}

/** Its openers offer it for as long as `preferredTheme` is unset. */
export function ThemeModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <PaperModal>
      <Col alignItems="center" rowGap={20}>
        <DialogTitle size={20} align="center" color={colors.pink}>
          {t('Which theme do you prefer?')}
        </DialogTitle>
        <Row wrap="nowrap" colGap={40} alignItems="flex-start">
          {choices.map(({ theme, picture }) => (
            <Touchable key={theme} onPress={() => prefer(theme)} style={styles.choice}>
              <Picture source={picture} style={styles.picture} />
              <StyledText weight={600} align="center" color={colors.pink}>
                {t(themeLabels[theme])}
              </StyledText>
            </Touchable>
          ))}
        </Row>
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  choice: { width: 100, alignItems: 'center', gap: 10 },
  picture: { width: 90, height: 200 },
});
