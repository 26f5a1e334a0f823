import MaskedView from '@react-native-masked-view/masked-view';
import { StyleSheet, type ViewProps } from 'react-native';
import { LinearGradient } from '@/device/views/LinearGradient';

const STOPS = ['#FFFFFF00', '#FFFFFF', '#FFFFFF', '#FFFFFF'] as const;

/** Its content fades away through the top third. */
export function FadingTop(props: Pick<ViewProps, 'style' | 'children'>) {
  return <MaskedView {...props} maskElement={<LinearGradient colors={STOPS} style={styles.mask} />} />;
}

const styles = StyleSheet.create({ mask: { flex: 1 } });
