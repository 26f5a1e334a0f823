import { useState } from 'react';
import { DatePicker } from '@/ui/controls/DatePicker';
import { PickerFrame } from './PickerFrame';

type Props = {
  title: string;
  /** It opens on this day, else on today. */
  date?: Date;
  onSelect: (date: Date) => void;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PickerDateModal: Props;
  }
}

export function PickerDateModal({ title, date: first, onSelect }: Props) {
  const [date, setDate] = useState(() => first ?? new Date());
  return (
    <PickerFrame title={title} onSave={() => onSelect(date)}>
      <DatePicker value={date} onChange={setDate} />
    </PickerFrame>
  );
}
