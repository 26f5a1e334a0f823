import { useState } from 'react';
import { DatePicker } from '@/ui/controls/DatePicker';
import { PickerFrame } from './PickerFrame';

type Props = { title: string; onSelect: (date: Date) => void };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PickerDateModal: Props;
  }
}

export function PickerDateModal({ title, onSelect }: Props) {
  const [date, setDate] = useState(() => new Date());
  return (
    <PickerFrame title={title} onSave={() => onSelect(date)}>
      <DatePicker value={date} onChange={setDate} />
    </PickerFrame>
  );
}
