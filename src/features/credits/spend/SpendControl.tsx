import type { OperationVariables } from '@apollo/client';
import { StyleSheet, View } from 'react-native';
import { useMeQuery } from '@/core/members/useMe';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { Pending } from '@/ui/feedback/Pending';
import { Spinner } from '@/ui/feedback/Spinner';
import { NotEnoughCreditsNotice } from './NotEnoughCreditsNotice';
import { type CreditSpend, useCreditSpend } from './useCreditSpend';

type SpendControlProps<Data, Variables> = CreditSpend<Data, Variables> & {
  /** Of the button. */
  label: string;
  /** The sentence of the notice. */
  tooFew: TextKey;
  tooFewColor?: string;
  /** In whose place the spinner stands while the spend runs. Without it there is none. */
  spinnerFor?: 'button' | 'label';
  /** Of the one that stands for the button. */
  spinnerSize?: 'small' | 'large';
  /** Names the balance above the button. */
  showsBalance?: boolean;
};

/** The gold button of a spend, or the notice that the credits don't suffice. */
export function SpendControl<Data, Variables extends OperationVariables>(
  props: SpendControlProps<Data, Variables>,
) {
  const { label, tooFew, tooFewColor, spinnerFor, spinnerSize = 'small', showsBalance } = props;
  const { me, error, refetchMe } = useMeQuery();
  const { balance, enough, running, spend } = useCreditSpend(props);
  const replaced = running ? spinnerFor : undefined;

  if (!me) return <Pending error={error} onRetry={refetchMe} />;
  // The lowered balance may arrive before what was bought.
  if (!enough && !running)
    return <NotEnoughCreditsNotice balance={balance} sentence={tooFew} color={tooFewColor} />;
  return (
    <View style={styles.control}>
      {showsBalance && <NotEnoughCreditsNotice balance={balance} />}
      {replaced === 'button' ? (
        <View style={styles.centred}>
          <Spinner size={spinnerSize} />
        </View>
      ) : (
        <Button kind="gold" title={label} loading={replaced === 'label'} onPress={spend} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center', gap: 12 },
  centred: { alignItems: 'center' },
});
