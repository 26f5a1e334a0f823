import CameraIcon from 'react-native-heroicons/outline/CameraIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';
import { Tile } from './Tile';

type Props = { size: number; onPress: () => void };

export function PhotoFiller({ size, onPress }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Tile size={size} onPress={() => onPress()}>
      <CameraIcon size={30} color={colors.gray} />
      <StyledText size={12} align="center" color={colors.gray}>
        {t('Add photo')}
      </StyledText>
    </Tile>
  );
}

/** None when `amount` is not positive. */
export function PhotoFillers({ amount, ...filler }: Props & { amount: number }) {
  return Array.from({ length: amount }, (_, place) => <PhotoFiller key={place} {...filler} />);
}
