import { useLocale } from '@/core/language/useLocale';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { SettingCard } from '@/ui/surfaces/SettingCard';
import { ThemeList } from './ThemeList';
import { useInterfaceSwitches } from './useInterfaceSwitches';

declare module '@/core/navigation/routes' {
  interface Routes {
    UISettings: undefined;
  }
}

/** The choices that belong to the device, whoever is signed in. */
export function UISettings() {
  const { t } = useLocale();
  const switches = useInterfaceSwitches();
  return (
    <ScrollScreen endSpace={60}>
      <ThemeList />
      {switches.map(({ heading, label, explanation, value, set }) => (
        <SettingCard key={heading} heading={t(heading)} explanation={t(explanation)}>
          <SwitchRow label={t(label ?? heading)} value={value ?? true} onChange={set} />
        </SettingCard>
      ))}
    </ScrollScreen>
  );
}
