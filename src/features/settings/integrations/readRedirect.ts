export type Redirect =
  /** One of the provider's own pages. */
  | { kind: 'elsewhere' }
  /** The redirect address with nothing after it. */
  | { kind: 'bare' }
  /** No code, or the answer to another question. */
  | { kind: 'refused' }
  | { kind: 'granted'; code: string };

/** What an address of the provider's page means to a dialog that awaits `redirectUri` with its own `state`. */
export function readRedirect(address: string, redirectUri: string, state: string): Redirect {
  if (!address.startsWith(redirectUri)) return { kind: 'elsewhere' };
  const start = address.search(/[?#]/);
  if (start < 0) return { kind: 'bare' };

  const answer = new URLSearchParams(address.slice(start + 1));
  const code = answer.get('code')?.replaceAll('#_', '');
  return code && answer.get('state') === state ? { kind: 'granted', code } : { kind: 'refused' };
}
