import { connectAdServer } from './adServer';
import { testAdmob } from './testAdmob';
import { testApplovin } from './testApplovin';

/** Plays both networks where there is no SDK or no key. Only a stand-in server at `origin` gives it ads. */
export function createTestNetwork(origin: string) {
  const server = connectAdServer(origin);
  return { applovin: testApplovin(server), admob: testAdmob(server), end: server.end };
}

export type TestNetwork = ReturnType<typeof createTestNetwork>;
