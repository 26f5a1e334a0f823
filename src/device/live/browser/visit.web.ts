import { createStore } from 'zustand';
import { ALL_OFF, type CallTerms, JOINING } from '@/device/live/call.types';
import { appLogger } from '@/device/log';
import { createLine } from './line.web';
import { createLink, type Link } from './link.web';
import { createOwnDevices, type Streams } from './ownDevices.web';
import type { Letter, Signal } from './signals';

/** What there is to show and to hear. */
export type Media = { own: Streams; other?: Streams; clip?: string };

const directions = { host: 'sendonly', viewer: 'recvonly', partner: 'sendrecv' } as const;

/** One browser's stay in a call. A host has a link to each viewer; everybody else has at most one. */
export function startVisit({ id, token, role }: CallTerms, memberId: string, origin: string) {
  const state = createStore(() => JOINING);
  const media = createStore<Media>(() => ({ own: {} }));
  const line = createLine(origin, token);
  const links = new Map<string, Link>();
  let otherSwitches = ALL_OFF;
  let over = false;

  const devices = createOwnDevices((own) => {
    media.setState({ own });
    state.setState({ camera: !!own.camera, microphone: !!own.microphone });
    for (const link of links.values()) link.sendOwn();
  });

  function showOther(other?: Streams) {
    if (role === 'host') return;
    media.setState({ other });
    state.setState({ other: other && otherSwitches });
  }

  function linkTo(seat: string) {
    const link = createLink({
      direction: directions[role],
      own: () => media.getState().own,
      post: (letter) => line.send(seat, letter),
      onConnected: showOther,
      // One viewer's trouble doesn't end the stream.
      onFailed: role === 'host' ? () => unlink(seat) : fail,
    });
    links.set(seat, link);
    return link;
  }

  function unlink(seat: string) {
    links.get(seat)?.close();
    if (links.delete(seat)) showOther(undefined);
  }

  function enter(others: string[], clipPath?: string) {
    media.setState({ clip: clipPath && origin + clipPath });
    state.setState({ status: 'joined' });
    for (const seat of others) linkTo(seat).offer();
    if (role === 'viewer') return;
    devices.toggle('camera');
    devices.toggle('microphone');
  }

  function read(from: string, letter: Letter) {
    if ('description' in letter) return (links.get(from) ?? linkTo(from)).accept(letter.description);
    otherSwitches = letter.switches;
    showOther(media.getState().other);
  }

  function hear(signal: Signal) {
    if (over) return;
    switch (signal.type) {
      case 'admitted':
        return enter(signal.others, signal.clipPath);
      case 'letter':
        return read(signal.from, signal.letter);
      case 'left':
        return unlink(signal.seat);
      case 'dismissed':
        leave();
        return state.setState({ status: role === 'partner' ? 'failed' : 'joined' });
    }
  }

  function leave() {
    over = true;
    line.close();
    for (const seat of links.keys()) unlink(seat);
    devices.free();
    media.setState({ clip: undefined });
  }

  function fail(error: unknown) {
    if (over) return;
    appLogger.error('A call failed', error);
    leave();
    state.setState({ status: 'failed' });
  }

  line.listen(id, memberId, hear).catch(fail);
  return { state, media, toggle: devices.toggle, leave };
}

export type Visit = ReturnType<typeof startVisit>;
