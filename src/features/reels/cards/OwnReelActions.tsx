import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import { SET_REEL_PUSH_NOTIFICATIONS } from '@/api/main/reels';
import type { ReelFragment } from '@/api/types';
import { changeRecord } from '@/core/client/changeRecord';
import { runAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { useDeleteReel } from '@/features/reels/useDeleteReel';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';

type Props = { reel: ReelFragment };

const SIZE = 32;
const PADDING = 6;
export const OWN_ACTIONS_WIDTH = SIZE + 2 * PADDING;

export function PromoteIcon({ size }: { size: number }) {
  const { gradientGold } = useTheme().colors;
  return (
    <GradientIcon
      iconLib="MaterialCommunityIcons"
      iconName="movie-open-plus"
      size={size}
      gradients={gradientGold}
    />
  );
}

/** The column over a card's top-right corner in its owner's feed. */
export function OwnReelActions({ reel }: Props) {
  const { t } = useLocale();
  const isOwn = useMe()?._id === reel.user._id;
  return (
    <View style={styles.column}>
      <Ground color="black">
        {isOwn && reel.pushNotifications && <PushSwitch reel={reel} />}
        {reel.approved && (
          <Touchable
            aria-label={t('Promote reel')}
            onPress={() => navigate('PromoteReelScreen', { reel })}
            style={styles.button}
          >
            <PromoteIcon size={SIZE} />
          </Touchable>
        )}
        {isOwn && !reel.pushNotifications && <PushSwitch reel={reel} />}
        {isOwn && <DeleteButton key={reel._id} reel={reel} />}
      </Ground>
    </View>
  );
}

const bells = {
  on: {
    iconName: 'notifications-on',
    color: 'green',
    label: 'Turn off push notifications',
    success: 'Push notifications turned off.',
  },
  off: {
    iconName: 'notifications-off',
    color: 'red',
    label: 'Turn on push notifications',
    success: 'Push notifications turned on.',
  },
} as const;

function PushSwitch({ reel }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const { iconName, color, label, success } = bells[reel.pushNotifications ? 'on' : 'off'];

  function handleSetPush(value: boolean) {
    const onSuccess = () => changeRecord(client, reel, { pushNotifications: value });
    void runAction(client, SET_REEL_PUSH_NOTIFICATIONS, { reelId: reel._id, value }, { success, onSuccess });
  }

  return (
    <Touchable
      aria-label={t(label)}
      onPress={() => handleSetPush(!reel.pushNotifications)}
      style={styles.button}
    >
      <CustomIcon iconLib="MaterialIcons" iconName={iconName} size={SIZE} color={colors[color]} />
    </Touchable>
  );
}

function DeleteButton({ reel }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const deleteReel = useDeleteReel(reel._id, { success: 'Video deleted' });
  const ask = () =>
    openModal('ConfirmModal', {
      title: t('Delete video'),
      message: t('Are you sure you want to delete this video?'),
      onConfirm: deleteReel,
    });
  return (
    <Touchable aria-label={t('Delete video')} onPress={ask} style={styles.button}>
      <ReadableIcon Icon={TrashIcon} size={SIZE} color={colors.error} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: 10,
    right: 0,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    backgroundColor: 'black',
  },
  button: { padding: PADDING },
});
