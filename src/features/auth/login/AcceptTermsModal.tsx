/*
 * Asks for agreement to the terms before an action goes on. The caller hands over that action as
 * accept, and it runs only from the confirm button. Cancelling just closes the dialog, so the
 * caller hears nothing of it.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import { DialogButtons } from '@/ui/dialogs/DialogButtons';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledLink } from '@/ui/text/StyledLink';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  /** Runs as the dialog begins to close. */
  accept: () => void;
};

/**
 * Adds this dialog and its props to the shared list of dialogs, so that openModal can check the
 * name and the props given with it.
 */
declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    AcceptTermsModal: Props;
  }
}

export function AcceptTermsModal({ accept }: Props) {
  const { t } = useLocale();
  const { textInput } = useTheme();
  const close = useClose();

  // Closes before it calls accept, so the dialog is already on its way out when the caller's
  // action starts.
  function agree() {
    close();
    accept();
  }

  // The paragraph is one press target: its links have no handlers of their own, and a press on any
  // of them opens the same PolicyModal.
  return (
    <PaperModal>
      <Col rowGap={20} style={styles.yielding}>
        <DialogTitle>{t('Accept Terms of Use')}</DialogTitle>
        <ScrollView style={styles.body}>
          <Touchable activeOpacity={0.7} onPress={() => openModal('PolicyModal')} style={styles.paragraph}>
            <StyledText color={textInput.placeholderColor} style={styles.text}>
              {t('You must agree to our')} <StyledLink>{t('Terms')}</StyledLink>. (EULA){' '}
              {t('Learn how we collect, use and share your data in our')}{' '}
              <StyledLink>{t('Privacy policy')}</StyledLink>{' '}
              {t('and how we use cookies and similar technology in our')}{' '}
              <StyledLink>{t('Cookie policy')}</StyledLink>.
            </StyledText>
          </Touchable>
        </ScrollView>
        <DialogButtons confirmButtonText={t('Accept')} onCancel={close} onConfirm={agree} />
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  yielding: { flexShrink: 1 },
  body: { width: '100%', flexGrow: 0 },
  // A scroll view would clip a focus ring around the paragraph.
  paragraph: { outlineOffset: -1 },
  text: { lineHeight: 23 },
});
