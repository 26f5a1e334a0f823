import FireIcon from 'react-native-heroicons/outline/FireIcon';
import FunnelIcon from 'react-native-heroicons/outline/FunnelIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import ScaleIcon from 'react-native-heroicons/outline/ScaleIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import { ReportType } from '@/api/enums';
import type { ReelFragment } from '@/api/types';
import { useTrack } from '@/core/members/useTrack';
import { navigate } from '@/core/navigation/routes';
import { useClose } from '@/core/navigation/useClose';
import { useUiStore } from '@/core/stores/useUiStore';
import { useDeleteReel } from '@/features/reels/useDeleteReel';
import { openOptions } from '@/ui/dialogs/openOptions';

const ICON_SIZE = 20;

/** Gives the way to open a reel's options. */
export function useReelOptions(reel: ReelFragment, meId: string) {
  const close = useClose();
  const track = useTrack();
  const deleteReel = useDeleteReel(reel._id, { success: 'Reel deleted!', onDeleted: close });

  return () => {
    const { reelMatchControls, setReelMatchControls } = useUiStore.getState();
    const isOwn = reel.user._id === meId;
    const filter = () => navigate('FilterScreen');
    const promote = () => navigate('PromoteReelScreen', { reel });
    const report = () => navigate('ReportScreen', { reportType: ReportType.Reel, contentId: reel._id });
    const toggleBar = () => setReelMatchControls(!reelMatchControls);
    track('video_show_options_tapped');
    openOptions(
      'Options',
      [
        { text: 'Filter video reels', Icon: FunnelIcon, onPress: filter },
        isOwn && { text: 'Promote reel', Icon: FireIcon, color: 'orange', onPress: promote },
        isOwn && { text: 'Delete reel', Icon: TrashIcon, color: 'error', onPress: deleteReel },
        !isOwn && { text: 'Report reel', Icon: HandRaisedIcon, color: 'error', onPress: report },
        reelMatchControls
          ? { text: 'Hide match controls', Icon: ScaleIcon, color: 'gray', onPress: toggleBar }
          : { text: 'Show match controls', Icon: ScaleIcon, color: 'pink', onPress: toggleBar },
      ],
      ICON_SIZE,
    );
  };
}
