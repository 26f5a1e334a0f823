import { cover } from '@/device/ads/covers';
import type { Applovin } from '@/device/ads/networks.types';
import type { AdServer } from './adServer';
import { TestBanner } from './TestBanner';
import { testConsent } from './testConsent';
import { testInterstitial } from './testInterstitial';
import { DebuggerView } from './views';

export function testApplovin(server: AdServer): Applovin {
  let consent = false;
  let started = false;

  async function load(what: string) {
    if (started) return server.load(what, !consent);
    server.note(`${what} load, refused before the start`);
    throw new Error('The network has not started');
  }

  return {
    setHasUserConsent(given) {
      consent = given;
      server.note(`AppLovin consent flag: ${given}`);
    },
    async initialize() {
      server.note('AppLovin start');
      ({ started } = await server.ask('start'));
    },
    isInitialized: async () => started,
    showMediationDebugger: () =>
      void cover((close) => ({ view: <DebuggerView calls={server.calls} onClose={close} />, back: close })),
    async showConsentFlow() {
      if (!started) throw new Error('The network has not started');
      await server.ask('consent');
      await testConsent(server).showForm();
    },
    interstitial: testInterstitial({
      load: () => load('AppLovin interstitial'),
      show: (ad) => server.show('AppLovin interstitial', ad),
    }),
    Banner: ({ onFail, ...props }) => (
      <TestBanner
        {...props}
        load={() => load('AppLovin banner')}
        onFail={({ message }) => onFail({ name: 'AdLoadFailedInfo', message })}
      />
    ),
  };
}
