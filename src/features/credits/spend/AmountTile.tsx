import type { ReactNode } from 'react';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import type { Look } from '@/ui/layout/look';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';

type Props = Look & { selected: boolean; onPress: () => void; children: ReactNode };

/** One of the amounts that can be bought. It belongs in a `radiogroup`. */
export function AmountTile({ selected, onPress, ...props }: Props) {
  const { colors, bg1, screenBg } = useTheme();

  function choose() {
    hapticImpactLight();
    onPress();
  }

  return (
    <PaperTouch
      role="radio"
      aria-checked={selected}
      onPress={choose}
      bgColor={selected ? bg1 : screenBg}
      borderColor={selected ? colors.orange : bg1}
      borderWidth={1}
      {...props}
    />
  );
}
