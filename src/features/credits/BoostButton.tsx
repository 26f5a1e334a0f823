import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { audioClick3 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import type { DateLike } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { isRunning } from './running';

type Props = {
  size: number;
  iconSize: number;
  boosting: boolean;
  /** In place of the member's own. */
  boostOfferExpireDate?: Maybe<DateLike>;
};

/** Opens the offer while one runs and the member isn't boosted, else the dialog. */
export function openBoost(boosting: boolean, offerEnd: Maybe<DateLike>) {
  if (!boosting && isRunning(offerEnd)) navigate('BoostOfferScreen');
  else openModal('BoostModal');
}

export function BoostButton({ size, iconSize, boosting, boostOfferExpireDate }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const me = useMe();

  function press() {
    audioClick3();
    openBoost(boosting, boostOfferExpireDate ?? me?.boostOfferExpireDate);
  }

  const bolt = { iconLib: 'FontAwesome', iconName: 'bolt', size: iconSize } as const;
  const circle = { width: size, height: size, minWidth: size, minHeight: size, borderRadius: size };
  const paint = boosting
    ? { backgroundColor: colors.pink, borderColor: colors.orange, borderWidth: 3 }
    : { backgroundColor: colors.white };
  return (
    <Touchable aria-label={t('Boost Profile')} onPress={press} style={[styles.centred, circle, paint]}>
      {boosting ? (
        <CustomIcon {...bolt} color={colors.white} />
      ) : (
        <GradientIcon {...bolt} gradients={colors.gradientPrimary} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
