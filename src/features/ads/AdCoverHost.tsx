import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAdCovers } from '@/device/ads/covers';
import { onBack } from '@/device/system/back';
import { onEscape, useKeyboardFocus } from '@/device/system/keyboard';
import { claimPress } from '@/ui/controls/claimPress';
import { outOfReach } from '@/ui/outOfReach';

/** Draws the test network's interstitial, consent form or debugger above its children. */
export function AdCoverHost({ children }: { children: ReactNode }) {
  const [cover] = useAdCovers();
  const layer = useRef<View>(null);
  useKeyboardFocus(layer, cover !== undefined);

  useEffect(() => {
    if (!cover) return;
    const endEscape = onEscape(() => cover.back?.());
    const endBack = onBack(() => {
      cover.back?.();
      return true;
    });
    return () => {
      endEscape();
      endBack();
      // A network's views tell nobody where they were pressed.
      claimPress('ad');
    };
  }, [cover]);

  return (
    <>
      <View style={styles.app} {...outOfReach(cover !== undefined)}>
        {children}
      </View>
      {cover && (
        <View ref={layer} tabIndex={-1} style={styles.layer}>
          {cover.view}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
});
