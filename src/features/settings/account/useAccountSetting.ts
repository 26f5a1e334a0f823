import type { ApolloCache, DocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { ME_SETTINGS, UPDATE_SETTINGS } from '@/api/main/me';
import type { SettingsInput } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { useMeSettings } from '@/core/members/useMeSettings';
import { type AccountSetting, withChange } from './accountSettings';

type Options<Value> = {
  /** What shows the change besides the settings themselves. */
  refetch?: DocumentNode[];
  onSaved?: (value: Value) => void;
  logAs?: string;
  /** Replaces the error toast with the server's message. */
  onError?: (error: unknown) => void;
};

type Choice<Value> = { value: Value; confirmed: boolean };

function patchCache(cache: ApolloCache, input: SettingsInput) {
  cache.updateQuery(
    { query: ME_SETTINGS },
    (data) =>
      data && { meSettings: { ...data.meSettings, settings: withChange(data.meSettings.settings, input) } },
  );
}

/**
 * Gives `[value, change]` for one switch of the cached settings, which its screen loads with `useMeSettings`.
 * A change shows at once. A refused one stays on this switch, and reaches nothing else.
 */
export function useAccountSetting<Value>(
  setting: AccountSetting<Value>,
  { logAs = 'updateSettings onError', onSaved, ...options }: Options<Value> = {},
) {
  const client = useApolloClient();
  const stored = setting.read(useMeSettings('cache-only').data?.meSettings.settings);
  const [choice, setChoice] = useState<Choice<Value>>();

  // Once the record has caught up, the switch follows it again.
  if (choice?.confirmed && JSON.stringify(choice.value) === JSON.stringify(stored)) setChoice(undefined);

  async function change(value: Value) {
    const made = { value, confirmed: false };
    const settings = setting.input(value);
    setChoice(made);
    function onSuccess() {
      patchCache(client.cache, settings);
      setChoice((latest) => (latest === made ? { value, confirmed: true } : latest));
      onSaved?.(value);
    }
    await runAction(client, UPDATE_SETTINGS, { settings }, { ...options, logAs, onSuccess });
  }

  return [choice ? choice.value : stored, change] as const;
}
