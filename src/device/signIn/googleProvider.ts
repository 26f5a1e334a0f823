const scopes = ['openid', 'profile', 'email'];

/** Whom a sign-in asks: Google when the build has a client id, else the stand-in server. */
export function googleProvider(clientId: string, standInOrigin: string) {
  return {
    scopes,
    clientId: clientId || 'stand-in',
    authorizationEndpoint: clientId
      ? 'https://accounts.google.com/o/oauth2/v2/auth'
      : `${standInOrigin}/google/consent`,
    tokenEndpoint: clientId ? 'https://oauth2.googleapis.com/token' : `${standInOrigin}/google/token`,
  };
}
