import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { planChunks } from './planChunks';
import { STARTS } from './splitForWeb';

const file = (imports: string[] = [], importsOnDemand: string[] = [], size = 100) => ({
  imports,
  importsOnDemand,
  size,
});

const modules = new Map(
  Object.entries({
    entry: file(['core'], ['chat', 'deck', 'travel', 'core']),
    core: file(),
    chat: file(['core', 'player', 'helper']),
    deck: file(['player', 'helper', 'chat'], ['zoom']),
    travel: file(['map', 'helper']),
    zoom: file(['map']),
    player: file([], [], 50_000),
    map: file(['tiles'], [], 900_000),
    tiles: file(['map']),
    helper: file(),
  }),
);
const { chunks, onDemand } = planChunks(modules, ['entry']);

test('an import loads all that it needs and nothing else', () => {
  const loads = {
    core: [],
    chat: ['chat', 'helper', 'player'],
    deck: ['chat', 'deck', 'helper', 'player'],
    travel: ['helper', 'map', 'tiles', 'travel'],
    zoom: ['map', 'tiles', 'zoom'],
  };
  for (const [target, expected] of Object.entries(loads)) {
    const loaded = chunks.filter(({ users }) => users.includes(target)).flatMap(({ ids }) => ids);
    assert.deepEqual(loaded.sort(), expected, target);
  }
  assert.ok(!onDemand.has('entry') && !onDemand.has('core'));
});

test('large shared code is loaded once, and small shared code is copied', () => {
  const copiesOf = (id: string) => chunks.filter(({ ids }) => ids.includes(id)).length;
  assert.deepEqual(['player', 'map', 'helper'].map(copiesOf), [1, 1, 3]);
});

test('what one start needs comes in one file, but for what another needs too', () => {
  const starts = planChunks(modules, ['entry'], { together: ['chat', 'deck'], apart: ['travel'] });
  const shared = starts.chunks.filter(({ ids }) => ids.includes('chat'));
  assert.deepEqual(
    shared.map(({ ids, users }) => [ids.sort(), users.sort()]),
    [
      [
        ['chat', 'deck', 'player'],
        ['chat', 'deck'],
      ],
    ],
  );
  for (const view of Object.values(STARTS).flat()) {
    assert.ok(existsSync(join(__dirname, '../../src', view)), `${view} has moved, and would load in pieces.`);
  }
});
