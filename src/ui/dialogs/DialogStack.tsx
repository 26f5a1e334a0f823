import { type ComponentType, createElement, type ReactNode, useEffect, useId, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  closeModal,
  DIALOG_ANIMATION_TIME,
  type DialogName,
  type OpenDialog,
  OwnDialogId,
  useDialogs,
} from '@/core/navigation/dialogs';
import { usePassed, wait } from '@/core/timers';
import { useAdCovers } from '@/device/ads/covers';
import { onBack } from '@/device/system/back';
import { onEscape, useKeyboardFocus } from '@/device/system/keyboard';
import { DOUBLE_TAP_TIME } from '@/ui/controls/claimPress';
import { TapBeside } from '@/ui/controls/TapBeside';
import { CatchThrow } from '@/ui/feedback/CatchThrow';
import { useKeyboardHeight } from '@/ui/layout/systemRoom';
import { useWidth, useWindowHeight } from '@/ui/layout/windowSize';
import { outOfReach } from '@/ui/outOfReach';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitleId } from '@/ui/text/DialogTitle';
import { Place, swing, type Transition } from './transitions';

export type DialogRow<Params> = {
  view: ((params: Params) => ReactNode) & { preload?: () => Promise<void> };
  transition?: Transition;
};
type Registry = Partial<Record<DialogName, DialogRow<never>>>;

const CODE_PATIENCE = 1000;
const BACKDROP = { opacity: 0.8, time: 100 };
const settling = { duration: DIALOG_ANIMATION_TIME, easing: Easing.bezier(0.42, -0.03, 0.27, 0.95) };
const leaving = { duration: DIALOG_ANIMATION_TIME, easing: Easing.bezier(0, 0, 0.58, 1) };

/** Draws the open dialogs above its children. */
export function DialogStack({ stack, children }: { stack: Registry; children: ReactNode }) {
  const dialogs = useDialogs();
  const top = dialogs.findLast((dialog) => !dialog.leaving);
  const anyOpen = top !== undefined;
  const underAd = useAdCovers((covers) => covers.length > 0);
  const app = useRef<View>(null);
  useKeyboardFocus(app, !anyOpen && !underAd);

  useEffect(() => {
    if (!anyOpen || underAd) return;
    const endEscape = onEscape(() => closeModal());
    const endBack = onBack(() => {
      closeModal();
      return true;
    });
    return () => {
      endEscape();
      endBack();
    };
  }, [anyOpen, underAd]);

  return (
    <>
      <View ref={app} style={styles.fill} {...outOfReach(anyOpen)}>
        {children}
      </View>
      {dialogs.length > 0 && (
        <View style={styles.layer}>
          <DialogBackdrop shown={anyOpen} />
          {dialogs.map((dialog) => (
            <Dialog key={dialog.id} dialog={dialog} row={stack[dialog.name]} onTop={dialog === top} />
          ))}
        </View>
      )}
    </>
  );
}

function DialogBackdrop({ shown }: { shown: boolean }) {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    const fade = (to: number) => opacity.set(withTiming(to, { duration: BACKDROP.time }));
    if (shown) return fade(BACKDROP.opacity);
    const timer = setTimeout(() => fade(0), DIALOG_ANIMATION_TIME - BACKDROP.time);
    return () => clearTimeout(timer);
  }, [shown, opacity]);

  return (
    <Animated.View style={[styles.backdrop, style]}>
      <TapBeside testID="backdrop" onPress={() => closeModal()} />
    </Animated.View>
  );
}

// In browsers "box-none" is lost on its way through an animated view, so it is added underneath.
const Moving = Animated.createAnimatedComponent(function Centred({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.centred, styles.passing, style]} />;
});

type DialogProps = { dialog: OpenDialog; row: DialogRow<never> | undefined; onTop: boolean };

function Dialog({ dialog, row, onTop }: DialogProps) {
  const width = useWidth();
  const height = useWindowHeight();
  const keyboard = useKeyboardHeight();
  const titleId = useId();
  const frame = useRef<View>(null);
  const position = useSharedValue(Place.Away);
  const transition = row?.transition ?? swing;
  const style = useAnimatedStyle(() => transition(position.get(), { width, height }));

  useEffect(() => {
    if (dialog.leaving) {
      // A covered one would pass through the top on its way out.
      if (position.get() !== Place.Covered) position.set(withTiming(Place.Away, leaving));
      return;
    }
    let wanted = true;
    // A dialog whose code is still on its way would else appear with its entrance already over. After a while
    // what stands in for it is shown all the same.
    void Promise.race([row?.view.preload?.(), wait(CODE_PATIENCE)]).then(() => {
      if (wanted) position.set(withTiming(onTop ? Place.Top : Place.Covered, settling));
    });
    return () => {
      wanted = false;
    };
  }, [dialog.leaving, onTop, position, row]);
  useKeyboardFocus(frame, onTop);

  // `openModal` has checked that the parameters fit the name.
  const view = row?.view as ComponentType<object> | undefined;
  const touches = onTop ? styles.passing : dialog.leaving ? styles.swallowing : styles.deaf;
  return (
    <View collapsable={false} style={[styles.stage, touches, { paddingBottom: keyboard }]}>
      <Moving style={style} {...outOfReach(!onTop)}>
        <View
          ref={frame}
          role="dialog"
          aria-modal
          aria-labelledby={titleId}
          tabIndex={-1}
          style={[styles.frame, styles.passing]}
        >
          <OwnDialogId value={dialog.id}>
            <DialogTitleId value={titleId}>
              <CatchThrow fallback={(alert) => <PaperModal>{alert}</PaperModal>}>
                {view && createElement(view, dialog.params)}
              </CatchThrow>
            </DialogTitleId>
          </OwnDialogId>
        </View>
      </Moving>
      <SecondTapCatcher />
    </View>
  );
}

/** The second half of the double tap that opened a dialog must neither close it nor answer it. */
function SecondTapCatcher() {
  const passed = usePassed(DOUBLE_TAP_TIME);
  return !passed && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, zIndex: 20000, overflow: 'hidden' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  stage: StyleSheet.absoluteFill,
  // Without a layer of its own, a moving dialog leaves dark patches on the backdrop in Chromium.
  centred: { flex: 1, justifyContent: 'center', willChange: 'transform' },
  frame: { alignItems: 'center', outlineStyle: 'solid', outlineWidth: 0 },
  passing: { pointerEvents: 'box-none' },
  // The second half of a double tap must not reach the backdrop, or what a closing dialog uncovers.
  swallowing: { pointerEvents: 'box-only' },
  deaf: { pointerEvents: 'none' },
});
