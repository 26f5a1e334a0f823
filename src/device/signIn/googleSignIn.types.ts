export type GoogleAnswer =
  | { type: 'success'; accessToken?: string }
  | { type: 'error'; description?: string }
  | { type: 'dismiss' };
