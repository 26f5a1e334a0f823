import { useQuery } from '@apollo/client/react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CURRENT_APP_VERSION } from '@/api/main/me';
import { ANDROID_PACKAGE_NAME, APP_PLATFORM } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { showError } from '@/core/toasts';
import { openWebAddress } from '@/device/links/openWebAddress';
import { APP_VERSION, settings } from '@/device/settings';
import { Button } from '@/ui/controls/Button';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    VersionUpdateModal: undefined;
  }
}

function openStore() {
  openWebAddress(settings.STORE_PAGE_URL + ANDROID_PACKAGE_NAME).catch((error) => showError(error));
  closeAllModals();
}

export function VersionUpdateModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { data } = useQuery(CURRENT_APP_VERSION, {
    variables: { appPlatform: APP_PLATFORM },
    fetchPolicy: 'network-only',
  });
  return (
    <PaperModal borderGradients={colors.gradientLogo}>
      <ScrollView style={styles.body}>
        <Col alignItems="center">
          <DialogTitle size={20} color={colors.pink} align="center">
            {t('New app version available!')}
          </DialogTitle>
          <StyledText weight={600} align="center">
            {t(
              'You are currently using an outdated version of the app. Please update to the latest version.',
            )}
          </StyledText>
          <Version label={t('Your current app version')} version={APP_VERSION} color={colors.red} />
          <Version label={t('Latest app version')} version={data?.currentAppVersion} color={colors.green} />
          <View style={styles.action}>
            <Button kind="primary" title={t('Get the latest version')} onPress={openStore} />
          </View>
          <StyledText size={14} color={colors.gray} align="center">
            {t('If you continue using the app without updating, some features may not work correctly.')}
          </StyledText>
        </Col>
      </ScrollView>
    </PaperModal>
  );
}

function Version({ label, version, color }: { label: string; version?: string | null; color: string }) {
  return (
    <Row justifyContent="center" rowGap={0}>
      <StyledText weight={600}>{label}:</StyledText>
      <StyledText size={18} weight={600} color={color}>
        {version}
      </StyledText>
    </Row>
  );
}

// With the column's gap, the button has 20 points above and below.
const styles = StyleSheet.create({ body: { width: '100%', flexGrow: 0 }, action: { marginVertical: 8 } });
