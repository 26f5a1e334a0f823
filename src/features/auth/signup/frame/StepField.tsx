import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { StyledRNTextInput } from '@/ui/controls/StyledRNTextInput';

/** One line on paper, for a text that is taken exactly as typed. */
export function StepField({ style, ...props }: ComponentProps<typeof StyledRNTextInput>) {
  const { paperBg, textColor, textInput } = useTheme();
  return (
    <StyledRNTextInput
      autoCapitalize="none"
      autoCorrect={false}
      disableFullscreenUI
      backgroundColor={paperBg}
      placeholderTextColor={textInput.placeholderColor}
      cursorColor={textColor}
      style={[styles.field, style]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ field: { fontSize: 16, paddingHorizontal: 10, borderRadius: 6 } });
