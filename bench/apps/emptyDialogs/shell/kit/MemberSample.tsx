import { Text } from 'react-native';
import { closeAllModals, openModal } from '@/core/navigation/dialogs';

export function MemberSample() {
  return (
    <>
      <Text onPress={() => openModal('ConfirmModal', { onConfirm() {} })}>Block</Text>
      <Text onPress={() => closeAllModals()}>Close all</Text>
    </>
  );
}
