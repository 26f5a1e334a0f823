import type { OperationVariables } from '@apollo/client';
import { StyleSheet, View } from 'react-native';
import { useMeQuery } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { Pending } from '@/ui/feedback/Pending';
import { Spinner } from '@/ui/feedback/Spinner';
import { NotEnoughCreditsNotice } from './NotEnoughCreditsNotice';
import { type CreditSpend, useCreditSpend } from './useCreditSpend';

export type SpendControlProps<Data, Variables> = CreditSpend<Data, Variables> & {
  /** Of the button, translated. */
  label: string;
  /** The sentence of the notice, a translation key. */
  tooFew: string;
  /** In whose place the spinner stands while the spend runs. Without it there is none. */
  spinnerFor?: 'button' | 'label';
  /** Names the balance above the button. */
  showsBalance?: boolean;
};

/** The gold button of a spend, or the notice that the credits don't suffice. */
export function SpendControl<Data, Variables extends OperationVariables>(
  props: SpendControlProps<Data, Variables>,
) {
  const { label, tooFew, spinnerFor, showsBalance } = props;
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery();
  const { balance, enough, running, spend } = useCreditSpend(props);
  const replaced = running ? spinnerFor : undefined;

  if (!me) return <Pending error={error} onRetry={refetchMe} />;
  if (!enough) return <NotEnoughCreditsNotice balance={balance} sentence={tooFew} />;
  return (
    <View style={styles.control}>
      {showsBalance && <NotEnoughCreditsNotice balance={balance} />}
      {replaced === 'button' ? (
        <Spinner size="small" />
      ) : (
        <Button
          title={replaced ? undefined : label}
          aria-label={label}
          gradients={colors.gradientGold}
          textColor={colors.dark}
          onPress={spend}
        >
          <Spinner size="small" color={colors.dark} />
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { alignSelf: 'stretch', minHeight: 44, justifyContent: 'center', gap: 12 },
});
