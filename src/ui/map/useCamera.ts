import { useEffect, useRef, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { type Camera, confined, dragged, onTheWay, type Size, type Spot, zoomed } from './camera';

const WHOLE_WORLD: Camera = { x: 0.5, y: 0.4, scale: 0 };

/** Where a map of this size looks, and the ways to move it. The member's own move ends a glide. */
export function useCamera(size: Size, closest: number, first = WHOLE_WORLD) {
  const [wanted, setWanted] = useState<Camera>();
  const frame = useRef(0);
  const still = useReducedMotion();
  const confine = (camera: Camera) => confined(camera, size, closest);
  const camera = confine(wanted ?? first);

  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  function move(next: (camera: Camera) => Camera) {
    cancelAnimationFrame(frame.current);
    setWanted((last) => next(confine(last ?? first)));
  }

  function glide(goal: Camera, duration: number) {
    const start = performance.now();
    function step() {
      const share = still ? 1 : Math.min(1, (performance.now() - start) / duration);
      move(() => onTheWay(camera, confine(goal), share, size));
      if (share < 1) frame.current = requestAnimationFrame(step);
    }
    step();
  }

  const drag = (by: Spot) => move((last) => dragged(last, by));
  const zoom = (factor: number, around: Spot) =>
    move((last) => zoomed(last, confine({ ...last, scale: last.scale * factor }).scale, around, size));

  return { camera, glide, drag, zoom };
}
