import FireIcon from 'react-native-heroicons/outline/FireIcon';
import FunnelIcon from 'react-native-heroicons/outline/FunnelIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import ScaleIcon from 'react-native-heroicons/outline/ScaleIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import { ReportType } from '@/api/enums';
import type { ReelFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { wayTo } from '@/core/navigation/routes';
import { useClose } from '@/core/navigation/useClose';
import { useUiStore } from '@/core/stores/useUiStore';
import { track } from '@/core/telemetry/useAmplitude';
import { useTheme } from '@/core/theme/useTheme';
import { useDeleteReel } from '@/features/reels/useDeleteReel';

/** Gives the way to open a reel's options. */
export function useReelOptions(reel: ReelFragment, meId: string) {
  const { t } = useLocale();
  const { colors, textColor } = useTheme();
  const close = useClose();
  const deleteReel = useDeleteReel(reel._id, { success: 'Reel deleted!', onDeleted: close });

  return () => {
    const { reelMatchControls, setReelMatchControls } = useUiStore.getState();
    const ofOwn = [
      { text: 'Promote reel', Icon: FireIcon, color: colors.orange, ...wayTo('PromoteReelScreen', { reel }) },
      { text: 'Delete reel', Icon: TrashIcon, color: colors.error, built: true, follow: deleteReel },
    ];
    const report = wayTo('ReportScreen', { reportType: ReportType.Reel, contentId: reel._id });
    const options = [
      { text: 'Filter video reels', Icon: FunnelIcon, color: textColor, ...wayTo('FilterScreen') },
      ...(reel.user._id === meId
        ? ofOwn
        : [{ text: 'Report reel', Icon: HandRaisedIcon, color: colors.error, ...report }]),
      {
        text: reelMatchControls ? 'Hide match controls' : 'Show match controls',
        Icon: ScaleIcon,
        color: reelMatchControls ? colors.gray : colors.pink,
        built: true,
        follow: () => setReelMatchControls(!reelMatchControls),
      },
    ];
    track('video_show_options_tapped', {}, meId);
    openModal('OptionsModal', {
      title: t('Options'),
      options: options
        .filter(({ built }) => built)
        .map(({ text, Icon, color, follow }) => ({
          text: t(text),
          icon: <Icon size={20} color={color} />,
          onPress: follow,
        })),
    });
  };
}
