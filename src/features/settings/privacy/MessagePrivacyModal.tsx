import { ScrollView, StyleSheet } from 'react-native';
import ShieldCheckIcon from 'react-native-heroicons/outline/ShieldCheckIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { WithSettings } from '@/features/settings/account/WithSettings';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { NewMessageSwitches } from './NewMessageSwitches';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    MessagePrivacyModal: undefined;
  }
}

export function MessagePrivacyModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <PaperModal>
      <ScrollView style={styles.body} contentContainerStyle={styles.column}>
        <Row wrap="nowrap" colGap={8}>
          <ReadableIcon Icon={ShieldCheckIcon} size={28} color={colors.purple} />
          <DialogTitle>{t('New messages')}</DialogTitle>
        </Row>
        <StyledText>{t('Select who can send you new messages in chats.')}</StyledText>
        <WithSettings>
          <NewMessageSwitches />
        </WithSettings>
      </ScrollView>
    </PaperModal>
  );
}

const styles = StyleSheet.create({ body: { width: '100%', flexGrow: 0 }, column: { padding: 10, gap: 14 } });
