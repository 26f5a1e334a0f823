/*
 * Opens two kinds of dialog stack: one filled like a member's dialog, the other with bare words.
 * Both use the same rising dialog for the lower layer and share one way to close everything, so
 * they differ in content and in the dialog laid above.
 */
import { Text } from 'react-native';
import { closeAllModals, closeModal, openModal } from '@/core/dialogs';
import { showToast } from '@/core/toasts';
import { StyledRNTextInput } from '@/ui/controls/StyledRNTextInput';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { Avatar } from '@/ui/pictures/Avatar';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { Choice } from './Section';

/**
 * The toast is passed as a callback, which leaves its timing to closeAllModals.
 */
const closeAll = () => closeAllModals(() => showToast('All closed'));

/**
 * Confirming and cancelling each give their own toast, so it is visible which way the upper dialog
 * was left.
 */
function askAbove() {
  openModal('ConfirmModal', {
    title: 'Block Maya?',
    content: <Choice title="Close all" onPress={closeAll} />,
    onConfirm: () => showToast('Confirmed', 'success'),
    onCancel: () => showToast('Cancelled'),
  });
}

function MemberSample() {
  return (
    <PaperModal>
      <Col alignItems="center">
        <Avatar size={120} defaultAsset="profile.png" online />
        <DialogTitle>Maya, 29</DialogTitle>
        <StyledRNTextInput
          placeholder="A note that outlasts a cover"
          style={{ padding: 10, borderRadius: 6 }}
        />
        <Row justifyContent="center">
          <Choice title="Ask above" onPress={askAbove} />
          <Choice title="Close one" onPress={() => closeModal()} />
          <Choice title="Close all" onPress={closeAll} />
        </Row>
      </Col>
    </PaperModal>
  );
}

export const openMemberSample = () => openModal('KitRisingModal', { content: <MemberSample /> });

/**
 * Sets the title as key because the words are also passed as an array; two words in one array need
 * different titles.
 */
const word = (title: string, onPress: () => void) => (
  <Text key={title} role="button" onPress={onPress} style={{ color: 'white' }}>
    {title}
  </Text>
);

/** The member sample's steps with nothing in the dialogs: what the bench holds it against. */
export function openEmptySample() {
  // Hides the outer askAbove within this function, so the upper dialog here is a bare one too.
  const askAbove = () => openModal('KitSwingingModal', { content: word('Cancel', () => closeModal()) });
  openModal('KitRisingModal', { content: [word('Ask above', askAbove), word('Close all', closeAll)] });
}
