// Plain JavaScript, since app.config.js asks it too.
const octet = String.raw`\.\d{1,3}`;
const localHosts = [
  String.raw`([\w-]+\.)*localhost`,
  String.raw`([\w-]+\.)+local`,
  `(127|10)(${octet}){3}`,
  String.raw`(192\.168|169\.254|172\.(1[6-9]|2\d|3[01]))(${octet}){2}`,
  String.raw`\[(::1|(f[cd][\da-f]{2}|fe80):[\da-f:]+)\]`,
];
const localDomain = new RegExp(String.raw`^(${localHosts.join('|')})(:\d+)?$`, 'i');

/** @param {string} domain A host, with or without a port. */
exports.isLocalDomain = (domain) => localDomain.test(domain);
