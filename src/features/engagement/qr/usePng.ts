import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import type Svg from 'react-native-svg';
import { useRepeat } from '@/core/timers';

const TRIES = 6;
const BETWEEN_TRIES = 1000;
const PNG_SIGNATURE = 'iVBORw0KGgo';

/** A drawing's picture as base64. One that isn't laid out, as on a covered screen, has none to give. */
export function usePng(drawing: RefObject<Svg | null>) {
  const isShown = useIsFocused();
  const [png, setPng] = useState<string>();
  const [tries, setTries] = useState(0);

  function tryExport() {
    setTries((made) => made + 1);
    drawing.current?.toDataURL((data) => data?.startsWith(PNG_SIGNATURE) && setPng(data));
  }

  useRepeat(tryExport, isShown && !png && tries < TRIES ? BETWEEN_TRIES : null);
  return png;
}
