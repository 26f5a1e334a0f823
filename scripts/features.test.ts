import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import { test } from 'node:test';

const folder = 'src/features';
const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(
  (file) => /\.tsx?$/.test(file) && !file.includes('.test.'),
);

/** Which file of which feature imports another one. */
const leanings = files.flatMap((file) => {
  const [feature] = file.split(sep);
  const imports = readFileSync(join(folder, file), 'utf8').matchAll(/'@\/features\/(\w+)/g);
  return [...imports].map(([, other]) => ({ file, feature, other })).filter(({ other }) => other !== feature);
});

test('no features lean on each other in a circle', () => {
  let circle = leanings;
  let before;
  do {
    before = circle;
    const leaning = new Set(before.map(({ feature }) => feature));
    const leanedOn = new Set(before.map(({ other }) => other));
    circle = before.filter(({ feature, other }) => leaning.has(other) && leanedOn.has(feature));
  } while (circle.length < before.length);
  assert.deepEqual(circle, []);
});
