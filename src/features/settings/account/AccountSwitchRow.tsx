import { SwitchRow } from '@/ui/lists/SwitchRow';
import type { AccountSetting } from './accountSettings';
import { useAccountSetting } from './useAccountSetting';

type Props = { label: string; setting: AccountSetting<boolean>; logAs?: string };

export function AccountSwitchRow({ label, setting, logAs }: Props) {
  const [on, change] = useAccountSetting(setting, { logAs });
  return <SwitchRow label={label} value={on} onChange={change} />;
}
