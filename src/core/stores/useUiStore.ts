/*
 * Builds the persisted store for interface preferences and for the times at which certain feeds
 * and dialogs were last used. The defaults give `createDeviceStore` its fields, setters and most
 * stored-value checks, while `checks` covers what a default can't tell. Two added actions work on
 * single entries of the audio map.
 */
import { Ai_Mode } from '@/api/enums';
import { createDeviceStore } from './createDeviceStore';
import { like, oneOf } from './fieldChecks';

export const AudioSetting = {
  MatchFanfare: 'MatchFanfare',
  HotLikeSound: 'HotLikeSound',
  AdReward: 'AdReward',
  TabButtons: 'TabButtons',
} as const;
export type AudioSetting = keyof typeof AudioSetting;

export type NavigationType = 'tabs' | 'drawer';

/** ISO 8601 text in UTC. */
type Stamp = string;

type UiData = {
  currentRouteName: string | undefined;
  tabBarVisible: boolean;
  /** Unset shows as on. */
  videoPreviews: boolean | undefined;
  /** Unset shows as on. */
  matchVideos: boolean | undefined;
  aiChatCoach: boolean;
  aiChatCoachMode: Ai_Mode;
  aiPhotoCoach: boolean;
  aiPhotoCoachMode: Ai_Mode;
  /** While it is unset, the theme dialog is offered. */
  preferredTheme: 'light' | 'dark' | undefined;
  hideTabBarOnScroll: boolean;
  /** Read it through `useNavigationType`, which knows the default. */
  navigationType: NavigationType | undefined;
  reelMatchControls: boolean;
  showPushWarning: boolean;
  audioSettings: Partial<Record<AudioSetting, boolean>>;
  lastVideoFeedRefresh: Stamp | undefined;
  lastSpotlightModalOpen: Stamp | undefined;
  lastBoostModalOpen: Stamp | undefined;
  autoOpenPopularityModals: boolean;
  lastChatListRefresh: Stamp | undefined;
};

/**
 * Each field needs its key here even when it is `undefined`, because setters, saving and restoring
 * all go by the keys of this object.
 */
const defaults: UiData = {
  currentRouteName: undefined,
  tabBarVisible: true,
  videoPreviews: undefined,
  matchVideos: undefined,
  aiChatCoach: true,
  aiChatCoachMode: Ai_Mode.Flirty,
  aiPhotoCoach: true,
  aiPhotoCoachMode: Ai_Mode.Flirty,
  preferredTheme: undefined,
  hideTabBarOnScroll: true,
  navigationType: undefined,
  reelMatchControls: true,
  showPushWarning: true,
  audioSettings: { MatchFanfare: true, HotLikeSound: true, AdReward: true, TabButtons: false },
  lastVideoFeedRefresh: undefined,
  lastSpotlightModalOpen: undefined,
  lastBoostModalOpen: undefined,
  autoOpenPopularityModals: true,
  lastChatListRefresh: undefined,
};

/**
 * An `undefined` default would be checked as a text, so the two optional booleans need a sample. A
 * mode must be among the enum's present values; otherwise the default stays.
 */
const checks = {
  videoPreviews: like(true),
  matchVideos: like(true),
  aiChatCoachMode: oneOf(Object.values(Ai_Mode)),
  aiPhotoCoachMode: oneOf(Object.values(Ai_Mode)),
};

export const useUiStore = createDeviceStore(
  'ui-storage',
  defaults,
  (update, current) => ({
    // `update` merges top-level fields only, so the map is copied first; passing `{ [key]: on }`
    // alone would drop the other sounds.
    setAudioSetting: (key: AudioSetting, on: boolean) =>
      update({ audioSettings: { ...current().audioSettings, [key]: on } }),
    // A restored map replaces the default one whole, so a key it lacks reads as on. This reads
    // once and subscribes to nothing: a view that must redraw selects `audioSettings`.
    getAudioSetting: (key: AudioSetting) => current().audioSettings[key] ?? true,
  }),
  checks,
);
