import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_TAP_TIME } from './strayTap';

/** Lies over its parent at first: the second half of the double tap that opened a view must not press what is in it. */
export function SecondTapCatcher() {
  const [catching, setCatching] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setCatching(false), DOUBLE_TAP_TIME);
    return () => clearTimeout(timer);
  }, []);
  return catching && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
