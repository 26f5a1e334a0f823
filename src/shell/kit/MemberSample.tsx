/*
 * Provides a sample dialog that can open a confirmation above itself, to compare closing one
 * dialog with closing the whole stack. The same closing function serves both layers.
 */
import { closeAllModals, closeModal, openModal } from '@/core/navigation/dialogs';
import { showToast } from '@/core/toasts';
import { StyledRNTextInput } from '@/ui/controls/StyledRNTextInput';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { Avatar } from '@/ui/pictures/Avatar';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { Choice } from './Section';

/**
 * The toast is handed over as a callback, so closeAllModals decides when it appears; a call on the
 * next line would not wait for the closing.
 */
const closeAll = () => closeAllModals(() => showToast<string>('All closed'));

/**
 * The button in the content lets the whole stack be closed from the upper dialog too, besides the
 * confirmation's own buttons.
 */
function askAbove() {
  openModal('ConfirmModal', {
    title: 'Block Maya?',
    content: <Choice title="Close both" onPress={closeAll} />,
    onConfirm: () => showToast<string>('Blocked', 'success'),
  });
}

/** A dialog in the manner of a member's, to try a stack of two. */
export function MemberSample() {
  return (
    <PaperModal>
      <Col alignItems="center">
        <Avatar size={120} defaultAsset="profile.png" online />
        <DialogTitle>Maya, 29</DialogTitle>
        <StyledRNTextInput placeholder="A note" style={{ padding: 10, borderRadius: 6 }} />
        <Row justifyContent="center">
          <Choice title="Block" onPress={askAbove} />
          <Choice title="Close one" onPress={() => closeModal()} />
          <Choice title="Close all" onPress={closeAll} />
        </Row>
      </Col>
    </PaperModal>
  );
}
