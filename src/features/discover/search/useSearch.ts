import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { SEARCH_USERS } from '@/api/main/members';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { crashLog } from '@/core/telemetry/useCrashlytics';
import { showError } from '@/core/toasts';
import { escapePattern } from '@/model/text/escapePattern';

/** Gives `search(text)`, and the members of the latest answer as a list. They stay until another one comes. */
export function useSearch() {
  const [sent, setSent] = useState('');
  const { data, previousData, loading, error, refetch } = useQuery(
    SEARCH_USERS,
    sent
      ? // The server takes a pattern, and the member means the text as it stands.
        { variables: { regex: escapePattern(sent), useFilter: true }, fetchPolicy: 'network-only' }
      : skipToken,
  );
  const items = (data ?? previousData)?.searchUsers.users ?? [];
  const hasItems = items.length > 0;
  useLoggedFailure('onError', error);

  const onSettled = useEffectEvent(() => {
    if (!error) crashLog(data ? 'SearchScreen onCompleted' : 'SearchScreen onCompleted reveived null data');
    // Under the members of an earlier search, the failure's box would be out of sight.
    else if (hasItems) showError(error);
  });
  useEffect(() => {
    if (sent && !loading) onSettled();
  }, [sent, loading]);

  function search(text: string) {
    crashLog('SearchScreen handleSearch');
    if (!text) return;
    if (text !== sent) setSent(text);
    else if (error) void refetch();
  }

  const reload = async () => sent && refetch();
  return { search, searching: loading, list: { items, error: hasItems ? undefined : error, reload } };
}
