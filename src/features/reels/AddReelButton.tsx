import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';

export function AddReelButton({ size }: { size?: number }) {
  const { pink, orange } = useTheme().colors;
  return (
    <HeaderIcon
      type="AddNew"
      size={size}
      iconColor="white"
      circleGradients={[pink, orange]}
      onPress={() => navigate('AddReelScreen')}
    />
  );
}
