import { type Bench, createBench, SLOWDOWN } from './bench';
import { type Row, rows } from './rows';

const RUNS = Number(process.env.RUNS || 7);
const AIM = 1.5;
const BUILDERS = 3;

const words = process.argv.slice(2).map((word) => word.toLowerCase());
const isNamed = ({ title, unit }: Row) =>
  words.some((word) => word === unit.toLowerCase() || title.toLowerCase().includes(word));
const chosen = words.length ? rows.filter(isNamed) : rows;
const titleWidth = Math.max(...chosen.map(({ title }) => title.length));

const median = (figures: number[]) => figures.toSorted((a, b) => a - b)[figures.length >> 1] ?? NaN;
const print = (title: string, cells: string[], note = '') =>
  console.log(
    `${title.padEnd(titleWidth)}${cells.map((cell) => cell.padStart(11)).join('')}  ${note}`.trimEnd(),
  );

/** The two take turns, so that whatever else the machine does falls on both alike. */
async function compare(bench: Bench, { title, unit, apps, aim = AIM, measure }: Row) {
  const take = (side: 0 | 1) => measure(bench, apps[side], side).finally(bench.clear);
  const runs: [number, number][] = [];
  while (runs.length < (unit === 'ms' ? RUNS : 1)) runs.push([await take(0), await take(1)]);

  const ours = median(runs.map((run) => run[0]));
  const plainest = median(runs.map((run) => run[1]));
  const figures = [ours, plainest].map((figure) => `${Math.round(figure)} ${unit}`);
  const ratio = ours / plainest;
  print(title, [...figures, ratio.toFixed(2)], ratio > aim ? `over ${aim}` : '');
}

async function build(bench: Bench) {
  const builds = chosen.flatMap(({ apps, platform = 'web' }) => apps.map((app) => ({ app, platform })));
  // One iterator for all builders: each takes what is next.
  const waiting = new Map(builds.map((it) => [`${it.app}-${it.platform}`, it])).entries();
  async function builder() {
    for (const [name, { app, platform }] of waiting) {
      console.log(
        name,
        await bench.folderOf(app, platform).then(
          () => 'is built',
          (error) => `failed: ${error}`,
        ),
      );
    }
  }
  await Promise.all(Array.from({ length: BUILDERS }, builder));
}

async function compareAll(bench: Bench) {
  console.log(
    `Chromium at phone size, the processor ${SLOWDOWN} times slower; times are medians of ${RUNS}.`,
  );
  console.log('Only the ratios mean anything on another machine. Apps are built as the rows need them.\n');
  print('', ['ours', 'plainest', 'ratio']);
  for (const row of chosen) {
    await compare(bench, row).catch((error) => print(row.title, [], `not measured: ${error}`));
  }
}

async function run() {
  const bench = await createBench({ reuse: Boolean(process.env.REUSE) });
  await (RUNS === 0 ? build : compareAll)(bench).finally(bench.close);
}

void run();
