import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { ME, ME_INTEGRATIONS } from '@/api/main/me';
import { runAction } from '@/core/client/useAction';
import { useClose } from '@/core/navigation/useClose';
import { showToast } from '@/core/toasts';
import { getRandomUuid } from '@/model/getRandomUuid';
import { authorizeAddress, type Provider } from './providers';
import { readRedirect } from './readRedirect';

/** One opening of a provider's dialog: the page to show, and what each of its addresses leads to. */
export function useAuthorization(provider: Provider) {
  const client = useApolloClient();
  const close = useClose();
  const [state] = useState(() => provider.fixedState ?? getRandomUuid().replaceAll('-', ''));
  // A web view reports one address several times, and a code works once.
  const answered = useRef(false);

  function onAddress(address: string) {
    const { link, redirectUri } = provider;
    const redirect = readRedirect(address, redirectUri, state);
    if (!link || redirect.kind === 'elsewhere') return false;
    if (answered.current) return true;

    const fail = () => showToast(link.failure, 'error');
    if (redirect.kind === 'bare') {
      fail();
      return true;
    }

    answered.current = true;
    const abandoned = !close();
    if (abandoned) return true;
    if (redirect.kind === 'refused') fail();
    else {
      const options = { success: link.success, refetch: [ME_INTEGRATIONS, ME], onError: fail };
      void runAction<unknown, { code: string }>(client, link.mutation, { code: redirect.code }, options);
    }
    return true;
  }

  return { url: authorizeAddress(provider, state), onAddress };
}
