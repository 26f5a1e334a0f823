import { answersDrawn } from '@test/answers';
import { screen } from '@testing-library/react-native';

export const hostViews = () => screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string');

const laidOut = new WeakSet<object>();

/** What needs a size is drawn only once the platform has told it one. Tells whether any was waiting. */
function layOut() {
  const nativeEvent = { layout: { x: 0, y: 0, width: 350, height: 400 } };
  const waiting = hostViews().filter((view) => view.props.onLayout && !laidOut.has(view));
  for (const view of waiting) {
    laidOut.add(view);
    view.props.onLayout({ nativeEvent, persist() {} });
  }
  return waiting.length > 0;
}

/** Waits until every request is answered, and all that came of it is drawn and laid out. */
export async function settle() {
  layOut();
  do await answersDrawn();
  while (layOut());
}
