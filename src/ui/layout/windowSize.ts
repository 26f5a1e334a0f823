import { StatusBar, useWindowDimensions } from 'react-native';

export const useWidth = () => useWindowDimensions().width;

/** The window's height with the system's status bar. */
export const useHeight = () => useWindowDimensions().height + (StatusBar.currentHeight ?? 0);

export const useDialogWidth = () => Math.min(useWidth() - 40, 400);
