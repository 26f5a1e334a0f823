import { Text } from 'react-native';
import { closeModal } from '@/core/dialogs';

export function ConfirmModal() {
  return <Text onPress={() => closeModal()}>Cancel</Text>;
}
