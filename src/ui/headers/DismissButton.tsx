import ChevronDownIcon from 'react-native-heroicons/outline/ChevronDownIcon';
import { useLocale } from '@/core/language/useLocale';
import { HeaderButton } from './HeaderButton';

type Props = { quick?: boolean; onPress: () => void };

export function DismissButton({ quick, onPress }: Props) {
  const { t } = useLocale();
  return (
    <HeaderButton Icon={ChevronDownIcon} label={t('Close')} width={40} quick={quick} onPress={onPress} />
  );
}
