import type { StyledTheme } from '@/core/theme/themes';
import type { MessageKind } from '@/core/toasts';

const colorNames = { error: 'error', success: 'green', warning: 'orange', info: 'blue' } as const;

export const messageColor = ({ colors }: StyledTheme, kind: MessageKind = 'info') => colors[colorNames[kind]];
