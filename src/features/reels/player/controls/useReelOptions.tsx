import FireIcon from 'react-native-heroicons/outline/FireIcon';
import FunnelIcon from 'react-native-heroicons/outline/FunnelIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import ScaleIcon from 'react-native-heroicons/outline/ScaleIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import { ReportType } from '@/api/enums';
import type { ReelFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useReport } from '@/core/members/useReport';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useClose } from '@/core/navigation/useClose';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { useDeleteReel } from '@/features/reels/useDeleteReel';

/** Gives the way to open a reel's options. */
export function useReelOptions(reel: ReelFragment, meId: string) {
  const { t } = useLocale();
  const { colors, textColor } = useTheme();
  const close = useClose();
  const report = useReport();
  const deleteReel = useDeleteReel(reel._id, { success: 'Reel deleted!', onDeleted: close });

  const option = (text: string, Icon: typeof FireIcon, color: string, onPress: () => void) => ({
    text: t(text),
    icon: <Icon size={20} color={color} />,
    onPress,
  });

  return () => {
    const { reelMatchControls, setReelMatchControls } = useUiStore.getState();
    const filter = () => navigate('FilterScreen');
    const promote = () => navigate('PromoteReelScreen', { reel });
    const complain = () => navigate('ReportScreen', { reportType: ReportType.Reel, contentId: reel._id });
    const toggleBar = () => setReelMatchControls(!reelMatchControls);
    const ofOwn = [
      option('Promote reel', FireIcon, colors.orange, promote),
      option('Delete reel', TrashIcon, colors.error, deleteReel),
    ];
    const options = [
      option('Filter video reels', FunnelIcon, textColor, filter),
      ...(reel.user._id === meId ? ofOwn : [option('Report reel', HandRaisedIcon, colors.error, complain)]),
      reelMatchControls
        ? option('Hide match controls', ScaleIcon, colors.gray, toggleBar)
        : option('Show match controls', ScaleIcon, colors.pink, toggleBar),
    ];
    report('video_show_options_tapped');
    openModal('OptionsModal', { title: t('Options'), options });
  };
}
