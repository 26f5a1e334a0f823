import ChevronDownIcon from 'react-native-heroicons/outline/ChevronDownIcon';
import { useLocale } from '@/core/language/useLocale';
import { HeaderButton } from './HeaderButton';

export function DismissButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  return <HeaderButton Icon={ChevronDownIcon} label={t('Close')} width={40} onPress={onPress} />;
}
