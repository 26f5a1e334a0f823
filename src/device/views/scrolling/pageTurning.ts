import type { ScrollViewProps, ViewStyle } from 'react-native';
import type { Turning } from './pageTurning.types';

/** For each page of a scroll view that turns pages. */
export const pageStyle: ViewStyle = {};

/** Makes one swipe move a scroll view by one page. While it is locked no drag begins. */
export const usePageTurning = ({ height, locked, onDragEnd }: Turning): ScrollViewProps => ({
  snapToInterval: height,
  snapToAlignment: 'start',
  disableIntervalMomentum: true,
  scrollEnabled: !locked,
  onScrollEndDrag: onDragEnd,
});
