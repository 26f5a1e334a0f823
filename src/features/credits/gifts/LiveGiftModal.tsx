/*
 * Shows one live gift in a dialog and lets the member pay for it with credits. The gift key picks
 * price and texts from the liveGifts table, and useCreditSpend turns the price and the mutation
 * into the state that action() draws from: a spinner, a send button or a notice about missing
 * credits. The balance stands in the upper right corner throughout.
 */
import { StyleSheet, View } from 'react-native';
import CurrencyDollarIcon from 'react-native-heroicons/solid/CurrencyDollarIcon';
import type { LiveGift } from '@/api/enums';
import { SEND_LIVE_GIFT } from '@/api/main/live';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { NotEnoughCreditsNotice } from '@/features/credits/spend/NotEnoughCreditsNotice';
import { useCreditSpend } from '@/features/credits/spend/useCreditSpend';
import { GiftImage } from '@/features/live/GiftImage';
import { liveGifts } from '@/features/live/gifts';
import { Button } from '@/ui/controls/Button';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyledAlert } from '@/ui/feedback/StyledAlert';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { useDialogWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

/**
 * Serves both as the props of the component and as the parameters the dialog is registered with,
 * so the two can't drift apart.
 */
type Props = { userId: string; gift: LiveGift };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    LiveGiftModal: Props;
  }
}

export function LiveGiftModal({ userId, gift }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const width = useDialogWidth();
  // Here send is the button's text key, not a function. What sends the gift is spend, from the
  // hook below.
  const { price, title, send } = liveGifts[gift];
  const { balance, enough, running, spend } = useCreditSpend({
    price,
    document: SEND_LIVE_GIFT,
    variables: { userId, gift },
    success: 'Gift sent successfully!',
    sound: true,
    logAs: 'sendLiveGift',
    closes: 'dialogsFirst',
  });
  // One element for two places: the icon of the send button and the balance in the corner.
  const coin = <ReadableIcon Icon={CurrencyDollarIcon} size={22} color={colors.orange} />;

  // The order matters: running is asked first, so a purchase under way shows the spinner whatever
  // enough says by then. With the two checks swapped, the button would stay in place during a
  // purchase that the balance covers.
  function action() {
    if (running) return <Spinner size="small" />;
    if (enough) return <Button kind="purple" title={t(send)} icon={coin} onPress={spend} />;
    return (
      <StyledAlert severity="warning">
        <NotEnoughCreditsNotice
          balance={balance}
          sentence="You need to get more credits to send this gift."
        />
      </StyledAlert>
    );
  }

  return (
    <Paper width={width} maxHeight={300} padding={15} borderRadius={15}>
      <View style={styles.column}>
        <GiftImage gift={gift} size={100} />
        <StyledText size={20} weight={600} align="center">
          {t(title)}
        </StyledText>
        <View style={styles.action}>{action()}</View>
      </View>
      <View style={styles.balance}>
        {coin}
        <StyledText weight={600}>{balance ?? 0}</StyledText>
      </View>
    </Paper>
  );
}

/**
 * The minimum height of 44 holds the place of the action, so the small spinner doesn't make the
 * dialog shrink when it replaces the button. The balance is positioned absolutely and takes no
 * room in the column.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', alignItems: 'center', gap: 10 },
  action: { alignSelf: 'stretch', minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  balance: { position: 'absolute', top: 12, right: 15, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
