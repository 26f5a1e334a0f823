// oxlint-disable-next-line no-restricted-imports -- the one place that reads the window
import { StatusBar, useWindowDimensions } from 'react-native';
import { appWidth } from '@/device/system/appWidth';

/** The app's width: in a wide browser window, that of its column. */
export const useWidth = () => appWidth(useWindowDimensions().width);

/** A small phone, on which long titles need smaller letters. */
export const useIsNarrow = () => useWidth() < 360;

export const useWindowHeight = () => useWindowDimensions().height;

/** The window's height with the system's status bar. */
export const useHeight = () => useWindowHeight() + (StatusBar.currentHeight ?? 0);

/** A short phone, on which a screen moves together so that its buttons hide nothing. */
export const useIsLow = () => useHeight() < 700;

export const useDialogWidth = () => Math.min(useWidth() - 40, 400);
