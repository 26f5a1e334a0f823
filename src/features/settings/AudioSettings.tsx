import { useLocale } from '@/core/language/useLocale';
import { AudioSetting, useUiStore } from '@/core/stores/useUiStore';
import type { TextKey } from '@/model/translate';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { SettingCard } from '@/ui/surfaces/SettingCard';

declare module '@/core/navigation/routes' {
  interface Routes {
    AudioSettings: undefined;
  }
}

const labels: Record<AudioSetting, TextKey> = {
  MatchFanfare: 'Match fanfare',
  HotLikeSound: 'Hot Like sound',
  AdReward: 'Ad reward',
  TabButtons: 'Tab bar buttons',
};

export function AudioSettings() {
  const { t } = useLocale();
  const audioSettings = useUiStore('audioSettings');
  return (
    <ScrollScreen>
      <SettingCard>
        {Object.values(AudioSetting).map((sound) => (
          <SwitchRow
            key={sound}
            label={t(labels[sound])}
            value={audioSettings[sound] ?? true}
            onChange={(on) => useUiStore.getState().setAudioSetting(sound, on)}
          />
        ))}
      </SettingCard>
    </ScrollScreen>
  );
}
