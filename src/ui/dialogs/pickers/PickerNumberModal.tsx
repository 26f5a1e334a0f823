import { useState } from 'react';
import { ItemPicker } from '@/ui/controls/ItemPicker';
import { Paper } from '@/ui/surfaces/Paper';
import { PickerFrame } from './PickerFrame';

type Props = {
  title: string;
  value: number;
  /** Both ends are offered. */
  min: number;
  max: number;
  suffix?: string;
  onSelect: (value: number) => void;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PickerNumberModal: Props;
  }
}

export function PickerNumberModal({ title, value, min, max, suffix, onSelect }: Props) {
  // A list shows its first item for a value that it lacks, and would then save something else than it shows.
  const [selected, setSelected] = useState(Math.min(Math.max(value, min), max));
  const numbers = Array.from({ length: max - min + 1 }, (_, place) => min + place);
  const items = numbers.map((number) => ({
    value: number,
    label: suffix ? `${number} ${suffix}` : `${number}`,
  }));
  return (
    <PickerFrame title={title} onSave={() => onSelect(selected)}>
      <Paper padding={0} height={200} justifyContent="center">
        <ItemPicker label={title} items={items} value={selected} onChange={setSelected} />
      </Paper>
    </PickerFrame>
  );
}
