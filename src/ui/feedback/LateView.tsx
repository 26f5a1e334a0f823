import { StyleSheet, View } from 'react-native';
import { NO_CONNECTION } from '@/core/client/failures';
import { ErrorAlert } from './ErrorAlert';
import { Spinner } from './Spinner';

/** Stands in for a screen or dialog whose code is on its way. That is asked for again and again. */
export const LateView = ({ failed }: { failed: boolean }) => (
  <View style={styles.place}>{failed ? <ErrorAlert error={NO_CONNECTION} /> : <Spinner />}</View>
);

const styles = StyleSheet.create({ place: { alignSelf: 'stretch', alignItems: 'center', padding: 20 } });
