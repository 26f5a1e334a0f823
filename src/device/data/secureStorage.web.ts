// A browser has no key store: the site's own storage is the most private place there is.
export { storage as secureStorage } from './storage';
