import { resetStage } from '../../stage';
import type { ControlRow } from '../fields';

export const worldControls = {
  moveClock: {
    title: 'Move the clock',
    hint: 'Whatever comes due on the way happens. An hour is 3600 seconds, a day 86400.',
    fields: [{ label: 'Seconds', type: 'number', example: 3600 }],
    run: ({ world }, seconds: number) => world.clock.move(seconds * 1000),
  },
  setReactions: {
    title: 'Let sample members react',
    hint: 'Some seconds after what a member does, they answer it. While it is off they do nothing.',
    fields: [{ label: 'Reactions', type: 'string', choices: ['off', 'on'] }],
    run: ({ world }, state: 'off' | 'on') => void (world.samplesReact = state === 'on'),
  },
  setAppVersion: {
    title: 'Publish an app version',
    hint: 'Older apps ask their members to update.',
    fields: [{ label: 'Version', type: 'string', example: '1.1.0' }],
    run: ({ world }, version: string) => void (world.appVersion = version),
  },
  reset: {
    title: 'Start afresh',
    hint: 'The seeded world and the real time. Everyone is signed out.',
    fields: [],
    run: (stage) => resetStage(stage),
  },
} satisfies Record<string, ControlRow>;
