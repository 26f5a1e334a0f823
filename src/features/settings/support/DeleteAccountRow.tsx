import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import { useTheme } from '@/core/theme/useTheme';
import { useDeleteAccount } from '@/features/settings/leaving/useDeleteAccount';
import { LinkRow } from '@/ui/lists/LinkList';

export function DeleteAccountRow() {
  const { colors } = useTheme();
  const { deleteAccount } = useDeleteAccount();
  return <LinkRow title="Delete Account" Icon={TrashIcon} iconColor={colors.red} onPress={deleteAccount} />;
}
