import ChevronLeftIcon from 'react-native-heroicons/outline/ChevronLeftIcon';
import { useLocale } from '@/core/language/useLocale';
import { HeaderButton } from './HeaderButton';

export function GoBackButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  return <HeaderButton Icon={ChevronLeftIcon} label={t('Go back')} width={60} onPress={onPress} />;
}
