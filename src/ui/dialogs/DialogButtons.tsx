import { useLocale } from '@/core/language/useLocale';
import type { Gradient } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { Row } from '@/ui/layout/Row';
import { useIsNarrow } from '@/ui/layout/windowSize';
import { useOneAnswer } from './useOneAnswer';

export type DialogButtonLooks = {
  confirmButtonText?: string;
  confirmButtonGradients?: Gradient;
  confirmButtonColor?: string;
  cancelButtonText?: string;
  cancelButtonGradients?: Gradient;
  cancelButtonColor?: string;
};

type Props = DialogButtonLooks & { onConfirm: () => void; onCancel: () => void };

const flat = (color: string): Gradient => [color, color];

/** The foot of a dialog that asks something: cancel, then confirm. It takes one answer. */
export function DialogButtons({ onConfirm, onCancel, ...looks }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const side = useIsNarrow() ? 8 : undefined;
  const answer = useOneAnswer();
  const confirmFill: Gradient = looks.confirmButtonColor
    ? flat(looks.confirmButtonColor)
    : [colors.purple, colors.pink];
  return (
    <Row width="100%" justifyContent="flex-end" colGap={10}>
      <Button
        title={looks.cancelButtonText ?? t('Cancel')}
        textColor={colors.white}
        paddingLeft={side}
        paddingRight={side}
        gradients={looks.cancelButtonGradients ?? flat(looks.cancelButtonColor ?? colors.gray)}
        onPress={() => answer(onCancel)}
      />
      <Button
        title={looks.confirmButtonText ?? t('Confirm')}
        textColor={colors.white}
        paddingLeft={side}
        paddingRight={side}
        gradients={looks.confirmButtonGradients ?? confirmFill}
        onPress={() => answer(onConfirm)}
      />
    </Row>
  );
}
