import { useLocale } from '@/core/language/useLocale';
import type { Gradient } from '@/core/theme/themes';
import { Button, type ButtonKind } from '@/ui/controls/Button';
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

type Props = DialogButtonLooks & {
  confirmKind?: ButtonKind;
  onConfirm: () => void;
  onCancel: () => void;
};

/** The foot of a dialog that asks something: cancel, then confirm. It takes one answer. */
export function DialogButtons({ confirmKind = 'accent', onConfirm, onCancel, ...looks }: Props) {
  const { t } = useLocale();
  const side = useIsNarrow() ? 8 : undefined;
  const answer = useOneAnswer();
  return (
    <Row width="100%" justifyContent="flex-end" colGap={10}>
      <Button
        kind="plain"
        title={looks.cancelButtonText ?? t('Cancel')}
        paddingLeft={side}
        paddingRight={side}
        buttonColor={looks.cancelButtonColor}
        gradients={looks.cancelButtonGradients}
        onPress={() => answer(onCancel)}
      />
      <Button
        kind={confirmKind}
        title={looks.confirmButtonText ?? t('Confirm')}
        paddingLeft={side}
        paddingRight={side}
        buttonColor={looks.confirmButtonColor}
        gradients={looks.confirmButtonGradients}
        onPress={() => answer(onConfirm)}
      />
    </Row>
  );
}
