import { useState } from 'react';
import { useTheme } from '@/core/theme/useTheme';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { Paper } from '@/ui/surfaces/Paper';
import { PickerFrame } from './PickerFrame';

type Props = { title: string; value: string; placeholder?: string; onSelect: (text: string) => void };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PickerStringModal: Props;
  }
}

export function PickerStringModal({ title, value, placeholder, onSelect }: Props) {
  const { colors, paperBg, textColor } = useTheme();
  const [text, setText] = useState(value);
  return (
    <PickerFrame title={title} titleColor={colors.pink} saveKind="accent" onSave={() => onSelect(text)}>
      <Paper padding={0}>
        <StyledTextInput
          aria-label={title}
          mode="flat"
          multiline
          numberOfLines={2}
          disableFullscreenUI
          value={text}
          onChangeText={setText}
          placeholder={placeholder}
          placeholderTextColor={textColor}
          cursorColor={textColor}
          backgroundColor={paperBg}
          underlineColor={paperBg}
          contentStyle={{ paddingLeft: 10, paddingRight: 10 }}
        />
      </Paper>
    </PickerFrame>
  );
}
