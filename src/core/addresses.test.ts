import { settings } from '@/device/settings';
import { endpointOf, originOf } from './addresses';

test.each([
  ['api', settings.MAIN_DOMAIN, `https://api-main.${settings.MAIN_DOMAIN}/graphql`],
  ['api-store', settings.MAIN_DOMAIN, `https://api-store.${settings.MAIN_DOMAIN}/graphql`],
  ['api', 'staging.example', 'https://staging.example/api'],
  ['api-auth', '192.168.1.20:4100', 'http://192.168.1.20:4100/api-auth'],
] as const)('%s on %s is at %s', (service, domain, endpoint) => {
  expect(endpointOf(service, domain)).toBe(endpoint);
});

test('without a domain an endpoint has no host', () => {
  expect(() => new URL(endpointOf('api-auth', ''))).toThrow();
});

test.each(['localhost:4100', '127.0.0.1', '10.0.2.2:4100', '172.31.0.9', 'desk.local', '[::1]:4100'])(
  '%s is reached by plain HTTP',
  (domain) => expect(originOf(domain)).toBe(`http://${domain}`),
);

test.each(['172.32.0.9', '8.8.8.8', '10.0.0.1.example', 'localhost.example', 'localhost@evil.example'])(
  '%s is reached by HTTPS only',
  (domain) => expect(originOf(domain)).toBe(`https://${domain}`),
);
