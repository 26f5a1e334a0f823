import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

type Props = { title?: string; color?: string; backgroundColor?: string; children: ReactNode };

/** One panel of the card, under its title. */
export function Section({ title, color, backgroundColor, children }: Props) {
  return (
    <Paper alignItems="flex-start" backgroundColor={backgroundColor}>
      {title && (
        <StyledText role="heading" size={15} color={color} style={styles.label}>
          {title}
        </StyledText>
      )}
      {children}
    </Paper>
  );
}

const styles = StyleSheet.create({ label: { marginBottom: 15 } });
