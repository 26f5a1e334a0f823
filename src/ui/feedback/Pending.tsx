import { StyleSheet, View } from 'react-native';
import { ErrorAlert } from './ErrorAlert';
import { Spinner } from './Spinner';

type Props = { error: unknown; onRetry: () => unknown };

/** Stands in the place of what has not been loaded: a spinner, or the failure and a way to ask again. */
export function Pending({ error, onRetry }: Props) {
  return (
    <View style={[styles.place, !error && styles.waiting]}>
      {error ? <ErrorAlert error={error} onRetry={onRetry} /> : <Spinner />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', gap: 10, padding: 10 },
  waiting: { alignItems: 'center' },
});
