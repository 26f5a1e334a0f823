import { useStore } from 'zustand';
import { useDrawer } from '@/core/navigation/useDrawer';
import { useBlurImagesStore } from '@/core/stores/useBlurImagesStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { useVideoStore } from '@/core/stores/useVideoStore';
import type { TextKey } from '@/model/translate';

type InterfaceSwitch = {
  heading: TextKey;
  /** Beside the switch, where that isn't the heading. */
  label?: TextKey;
  explanation: TextKey;
  /** Unset shows as on. */
  value: boolean | undefined;
  set: (on: boolean) => void;
};

export function useInterfaceSwitches(): InterfaceSwitch[] {
  const { isDrawerNav } = useDrawer();
  const ui = useStore(useUiStore);
  const blur = useStore(useBlurImagesStore);
  const video = useStore(useVideoStore);

  return [
    {
      heading: 'Drawer navigation',
      explanation:
        'Select if you wish to use the drawer navigation. When turned on, the drawer navigation will be used. Turn this off to use the bottom tabs.',
      value: isDrawerNav,
      set: (on) => ui.setNavigationType(on ? 'drawer' : 'tabs'),
    },
    {
      heading: 'Blur message attachments',
      explanation:
        'Select if you wish blur message attachments (images) until you tap on them. This way you will decide when to see the image.',
      value: blur.blurImages,
      set: blur.setBlurImages,
    },
    {
      heading: 'Hide tabs on scroll',
      explanation:
        'Hide bottom tabs automatically on scroll. This will give you more space to see the content.',
      value: ui.hideTabBarOnScroll,
      set: ui.setHideTabBarOnScroll,
    },
    {
      heading: 'Video previews',
      explanation:
        'Select if you wish to use video previews. When turned on, videos will show directly in the feed. Turn this off to increase performance. On low end devices, video previews may cause the app to feel slow.',
      value: ui.videoPreviews,
      set: ui.setVideoPreviews,
    },
    {
      heading: 'Video auto play',
      explanation:
        'Select if you wish to use video auto play. When turned on, videos will play automatically in the feed. Turn this off to increase performance.',
      value: video.autoPlay,
      set: video.setAutoPlay,
    },
    {
      heading: 'Match videos',
      explanation:
        'Select if you wish to see videos in matching. When turned on, videos will show directly in the matching screen. Turn this off to increase performance. On low end devices, videos may cause the app to feel slow.',
      value: ui.matchVideos,
      set: ui.setMatchVideos,
    },
    {
      heading: 'AI chat coach',
      explanation: 'Select if you wish to enable the AI chat coach in the chat screen.',
      value: ui.aiChatCoach,
      set: ui.setAiChatCoach,
    },
    {
      heading: 'AI photo coach',
      explanation: 'Select if you wish to enable the AI photo coach.',
      value: ui.aiPhotoCoach,
      set: ui.setAiPhotoCoach,
    },
    {
      heading: 'Reel match controls',
      explanation: 'Show match controls on the video reel screen.',
      value: ui.reelMatchControls,
      set: ui.setReelMatchControls,
    },
    {
      heading: 'Missing notifications alert',
      label: 'Notifications alert',
      explanation: 'Show alert if notifications has not been turned on.',
      value: ui.showPushWarning,
      set: ui.setShowPushWarning,
    },
    {
      heading: 'Popularity popups',
      label: 'Auto open',
      explanation: 'Automatically open popularity modals if 48 hours has passed since last view.',
      value: ui.autoOpenPopularityModals,
      set: ui.setAutoOpenPopularityModals,
    },
  ];
}
