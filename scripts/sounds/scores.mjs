// What each sound plays: its peak in dB and its notes, each a start in seconds, a voice and a level.
// All are in C major, so that sounds which overlap agree.
import { bell, brass, bubble, whistle, wood } from './voices.mjs';

/**
 * Turns a line of note names into score entries, the note at `index` starting at start + index *
 * step. With the default step of 0 they sound together as a chord. For example `run(bell, 'G5 E6',
 * { step: 0.08, length: 0.5 })` starts G5 at 0 s and E6 at 0.08 s, and the last one ends at 0.58
 * s. `length` has no default, and the voice's envelope is worked out from it.
 */
const run = (play, notes, { start = 0, step = 0, length, level = 1 }) =>
  notes.split(' ').map((note, index) => [start + index * step, play(note, length), level]);

// The pegs of a wheel that slows down evenly.
const pegs = (count, length) =>
  Array.from({ length: count }, (_, peg) => [
    length * (1 - Math.sqrt(1 - peg / (count - 0.75))),
    wood(peg % 2 ? 'G5' : 'A5', 0.04),
    0.7 + (0.3 * peg) / count,
  ]);

/**
 * Each key is also the name of the rendered mp3, so renaming one renames its file. Entries may
 * stand in any order, since each carries its own start. In `trumpets` three short G4 start at 0,
 * 0.13 and 0.26 s, and the chord enters at 0.39 s, where a fourth would have come. In `wheel-spin`
 * the pegs are about 0.04 s apart at first and 0.27 s at the end.
 */
export const scores = {
  'ui-click1': { peak: -14, notes: [[0, wood('C6', 0.05)]] },
  'ui-click2': { peak: -14, notes: run(wood, 'G5 C6', { step: 0.035, length: 0.05 }) },
  'ui-click3': { peak: -16, notes: [[0, wood('G5', 0.045)]] },
  'ui-click4': { peak: -14, notes: [[0, wood('C5', 0.07)]] },
  message: {
    peak: -12,
    notes: [
      [0, bubble('G4', 'G5', 0.11)],
      [0.07, bell('C6', 0.22), 0.5],
    ],
  },
  popup: { peak: -12, notes: [[0, bubble('E4', 'C6', 0.12)]] },
  ping: { peak: -11, notes: run(bell, 'G5 E6', { step: 0.08, length: 0.5 }) },
  success: { peak: -9, notes: run(bell, 'C5 E5 G5 C6', { step: 0.075, length: 0.6 }) },
  success2: {
    peak: -7,
    notes: [
      ...run(bell, 'C5 E5 G5 C6 E5 G5 C6 E6', { step: 0.07, length: 0.4 }),
      ...run(bell, 'C5 G5 E6 G6 C7', { start: 0.6, step: 0.03, length: 1, level: 0.7 }),
    ],
  },
  refresh: {
    peak: -14,
    notes: [
      [0, bubble('G4', 'D5', 0.09), 0.7],
      [0.08, bubble('C5', 'A5', 0.12)],
    ],
  },
  'wheel-spin': { peak: -12, notes: pegs(28, 2.3) },
  trumpets: {
    peak: -7,
    notes: [
      ...run(brass, 'G4 G4 G4', { step: 0.13, length: 0.11 }),
      ...run(brass, 'E4 G4 C5', { start: 0.39, length: 0.95, level: 0.7 }),
    ],
  },
  yeah: {
    peak: -10,
    notes: [
      [0, whistle('C5', 'G5', 0.2)],
      ...run(bell, 'E5 G5 C6', { start: 0.15, step: 0.015, length: 0.55, level: 0.6 }),
    ],
  },
  fanfare: {
    peak: -7,
    notes: [
      ...run(brass, 'G4 C5 E5', { step: 0.13, length: 0.13 }),
      ...run(brass, 'E5 G5', { start: 0.39, length: 0.26, level: 0.7 }),
      [0.68, brass('E5', 0.12)],
      ...run(brass, 'C4 C5 E5 G5', { start: 0.81, length: 0.95, level: 0.55 }),
      ...run(bell, 'C6 E6 G6 C7', { start: 0.85, step: 0.07, length: 0.7, level: 0.25 }),
    ],
  },
  woohoo: {
    peak: -11,
    notes: [
      [0, whistle('G4', 'G5', 0.2), 0.8],
      [0.2, whistle('C6', 'G5', 0.4)],
      ...run(bell, 'E6 G6 C7', { start: 0.3, step: 0.06, length: 0.35, level: 0.25 }),
    ],
  },
};
