import { createStore } from 'zustand';
import { lazySdk } from '@/device/lazySdk';
import { phoneSettings } from '@/device/phoneSettings';
import { ALL_OFF, type Call, type CallState, type JoinCall } from './call.types';

const videoService = lazySdk<JoinCall>(
  phoneSettings.STREAM_API_KEY,
  () => require('./serviceCall').joinServiceCall,
);

const failedCall = (): Call => ({
  state: createStore<CallState>(() => ({ status: 'failed', ...ALL_OFF })),
  toggle() {},
  async leave() {},
  renderOwn: () => null,
  renderOther: () => null,
});

/** Without the service's key, connecting fails. */
export const joinCall: JoinCall = (...details) => videoService()?.(...details) ?? failedCall();
