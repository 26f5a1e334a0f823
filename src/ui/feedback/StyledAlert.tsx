import type { ReactNode } from 'react';
import { useTheme } from '@/core/theme/useTheme';
import type { MessageKind } from '@/core/toasts';
import { Paper } from '@/ui/surfaces/Paper';
import { messageColor } from './messageColor';

/** A message box in the colour of its kind. */
export function StyledAlert({ severity, children }: { severity?: MessageKind; children: ReactNode }) {
  const theme = useTheme();
  return (
    <Paper role={severity === 'error' ? 'alert' : 'status'} backgroundColor={messageColor(theme, severity)}>
      {children}
    </Paper>
  );
}
