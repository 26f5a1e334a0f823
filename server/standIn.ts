import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { type Control, createControl } from './control/control';
import { respond } from './http/respond';
import { createSite } from './http/site';
import { createStage } from './stage';
import type { World } from './world/world';

type StandInOptions = {
  /** 0 takes any free port. */
  port: number;
  /** "0.0.0.0" lets a phone on the same network in. */
  host?: string;
  /** The web app to serve: the folder of its export, or the address of its development server. */
  site?: string;
  /** For a person at the app. In a test, nothing happens that it has not caused. */
  samplesReact?: boolean;
  /** The ad switch. Off in tests, so that no draw disturbs them. */
  useAds?: boolean;
};

export type StandIn = {
  url: string;
  world: World;
  control: Control;
  /** Back to the seeded world: no sessions, no faults, no recorded requests, the real time. */
  reset(): void;
  close(): Promise<void>;
};

export async function startStandIn({
  port,
  host = '127.0.0.1',
  samplesReact = false,
  useAds = false,
  ...options
}: StandInOptions): Promise<StandIn> {
  const stage = createStage(samplesReact, useAds);
  const control = createControl(stage);
  const site = createSite(options.site);
  const server = createServer((request, response) => respond(request, response, stage, site));
  if (site.upgrade) server.on('upgrade', site.upgrade);
  // Closing an idle connection races with a caller who is just reusing it.
  server.keepAliveTimeout = 0;

  // Kept here because the server forgets a connection once it has become a WebSocket.
  const sockets = new Set<Socket>();
  server.on('connection', (socket) => sockets.add(socket.on('close', () => sockets.delete(socket))));

  await once(server.listen(port, host), 'listening');
  const address = server.address() as AddressInfo;

  return {
    url: `http://${host === '0.0.0.0' ? '127.0.0.1' : host}:${address.port}`,
    world: stage.world,
    control,
    reset: control.reset,
    async close() {
      stage.traffic.clearFaults();
      sockets.forEach((socket) => socket.destroy());
      await new Promise((closed) => server.close(closed));
    },
  };
}
