import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { type PickedLocation, pickedLocationOf } from '@/model/member/place';
import { useOneAnswer } from '@/ui/dialogs/useOneAnswer';
import { PlaceDialog } from './PlaceDialog';
import { usePlacePicker } from './usePlacePicker';

type Props = {
  onSave?: (location: PickedLocation) => void;
  placeHolderText?: string;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PickLocationModal: Props;
  }
}

/** Hands a place to its opener, and writes nothing. */
export function PickLocationModal({ onSave, placeHolderText }: Props) {
  const { colors } = useTheme();
  const close = useClose();
  const picker = usePlacePicker();
  const answer = useOneAnswer();

  function save() {
    if (!picker.place) return;
    onSave?.(pickedLocationOf(picker.place));
    close();
  }

  return (
    <PlaceDialog
      picker={picker}
      placeholder={placeHolderText}
      onCancel={() => answer(close)}
      save={{
        gradients: [colors.purple, colors.purple],
        disabled: !picker.place,
        onPress: () => answer(save),
      }}
    />
  );
}
