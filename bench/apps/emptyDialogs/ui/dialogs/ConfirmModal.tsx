import { Text } from 'react-native';
import { closeModal } from '@/core/navigation/dialogs';

export function ConfirmModal() {
  return <Text onPress={() => closeModal()}>Cancel</Text>;
}
