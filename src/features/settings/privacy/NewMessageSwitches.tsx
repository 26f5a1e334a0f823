import type { NewMessageSetting } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { allowNewFrom } from '@/features/settings/account/accountSettings';
import { useAccountSetting } from '@/features/settings/account/useAccountSetting';
import type { TextKey } from '@/model/translate';
import { SwitchRow } from '@/ui/lists/SwitchRow';

const senders: [label: TextKey, value: NewMessageSetting][] = [
  ['Friends', 'FRIENDS'],
  ['Matches', 'MATCHES'],
  ['Followers', 'FOLLOWERS'],
  ['All members', 'PUBLIC'],
  ['Matching my filter', 'FILTER'],
];

/** Who may start a chat with the member. */
export function NewMessageSwitches() {
  const { t } = useLocale();
  const [allowed, change] = useAccountSetting(allowNewFrom);

  function handleChange(on: boolean, value: NewMessageSetting) {
    const others = allowed.filter((other) => other !== value);
    void change(on ? [value, ...others] : others);
  }

  return senders.map(([label, value]) => (
    <SwitchRow
      key={value}
      label={t(label)}
      value={allowed.includes(value)}
      onChange={(on) => handleChange(on, value)}
    />
  ));
}
