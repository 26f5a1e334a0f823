// Neither network has an SDK for browsers.
export const applovinSdk = () => undefined;
export const admobSdk = () => undefined;
