/** Scenes are drawn 3 to 4, like the photos that members upload. */
const SCENE = { width: 720, height: 960 };

/**
 * The third colour is not painted by `drawScene`; it serves the blurred sketch. A `draw` must give
 * the same shapes at turn 0 and turn 1, or the clip jumps where it loops.
 */
type Scene = {
  /** From the top of the sky to the ground; also what the scene looks like blurred. */
  colors: [sky: string, horizon: string, ground: string];
  /** `turn` runs from 0 to 1 through a clip, which then loops. */
  draw(turn: number): string;
};

/**
 * A full sine wave per clip: 0 at the start, 1 at a quarter, -1 at three quarters and back to 0. A
 * phase of 0.5 makes a shape move against one without a phase.
 */
const swing = (turn: number, phase = 0) => Math.sin((turn + phase) * 2 * Math.PI);

const many = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

const sun = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius * 1.5}" fill="${fill}" opacity=".25"/>
   <circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

const cloud = (x: number, y: number) =>
  `<path transform="translate(${x} ${y})" fill="#fff" opacity=".85"
     d="M0 0a26 26 0 0 1 4-52a42 42 0 0 1 80-10a32 32 0 0 1 22 62z"/>`;

/** A band down to the bottom edge, with a wavy top. */
function waves(y: number, height: number, length: number, shift: number, fill: string) {
  // The first curve is a crest, and each `t` mirrors the one before, so crests and troughs
  // alternate. With a length of 90 there are 12 curves, 1080 wide; starting at -180 they still
  // reach 900, past the right edge.
  const crests = ` t${length} 0`.repeat(Math.ceil(SCENE.width / length) + 3);
  // A shift from 0 to 1 moves the band by two lengths, which is one crest and one trough, so it
  // ends looking as it began. The control point stands `height` above the line, but the curve
  // rises only half as far: 14 gives a crest of 7.
  return `<path fill="${fill}" d="M${(shift - 1) * 2 * length} ${y}q${length / 2} ${-height} ${length} 0${crests}V960H-900z"/>`;
}

/**
 * The snow's outer edges fall 100 for every 60 sideways, the same slope as the mountain's 700 for
 * 420, so the cap fits the peak exactly.
 */
const peak = (x: number, top: number, fill: string) =>
  `<path fill="${fill}" d="M${x} ${top}l420 700h-840z"/>
   <path fill="#fff" d="M${x} ${top}l60 100l-38-18l-22 34l-26-34l-34 18z"/>`;

const fir = (x: number, top: number, fill: string) =>
  `<path fill="${fill}" d="M${x} ${top}l50 110h-24l50 110h-28l52 120h-200l52-120h-28l50-110h-24z"/>`;

function house(index: number, turn: number) {
  // The remainder makes an uneven skyline that is the same in each frame: the first three tops are
  // at 380, 517 and 424. As no top is above 380, a height of 600 always reaches past the bottom
  // edge at 960.
  const [x, top] = [index * 104 - 6, 380 + ((index * 137) % 230)];
  // Panes stand in two columns, with rows 52 apart. Each is lit for half of the loop, at a time
  // set by its phase. In a still of the first house, pane 1 is dark and pane 2, with a phase of
  // 14/11, is lit.
  const light = (pane: number) =>
    `<rect x="${x + 18 + (pane % 2) * 38}" y="${top + 26 + Math.floor(pane / 2) * 52}" width="22" height="28"
       rx="3" fill="#ffe3a1" opacity="${swing(turn, (pane * 7 + index * 3) / 11) > 0 ? 0.9 : 0.15}"/>`;
  return `<rect x="${x}" y="${top}" width="98" height="600" fill="${index % 2 ? '#5d5496' : '#6e62a8'}"/>${many(20, light)}`;
}

const balloon = (x: number, y: number, size: number, fill: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})">
     <path fill="${fill}" d="M-14 78C-90 10-56-60 0-60S90 10 14 78z"/>
     <path fill="#fff" opacity=".55" d="M-5 78C-32 10-22-60 0-60S32 10 5 78z"/>
     <rect x="-11" y="88" width="22" height="17" rx="4" fill="#8a5a3c"/>
   </g>`;

const scenes = {
  beach: {
    colors: ['#7cc8f2', '#d8f1fb', '#6cc5d6'],
    // Later shapes cover earlier ones, so each scene is listed from back to front. `1 - turn`
    // sends the second band of water against the first, while the sand keeps its shift and only
    // rises and falls.
    draw: (turn) =>
      sun(600, 140, 56, '#fff1b0') +
      cloud(50 + 24 * swing(turn), 190) +
      waves(540, 14, 90, turn, '#4fb3d4') +
      waves(650, 24, 130, 1 - turn, '#7fd2e0') +
      waves(810 + 14 * swing(turn), 30, 260, 0.2, '#f6e3b4'),
  },
  sunset: {
    colors: ['#f58fa8', '#ffd9a0', '#a8609c'],
    // At its lowest the sun's disc reaches down to 592, so the sea, drawn after it from about 570,
    // hides its lower edge.
    draw: (turn) =>
      sun(170, 470 + 26 * swing(turn), 96, '#fff4cf') +
      waves(570, 12, 80, turn, '#d9779f') +
      waves(690, 22, 120, 1 - turn, '#b3659f') +
      waves(820, 34, 170, turn, '#85559a'),
  },
  mountains: {
    colors: ['#9fc4f5', '#eaf3ff', '#7fa3b8'],
    draw: (turn) =>
      peak(610, 250, '#93a9d1') +
      cloud(470 + 60 * swing(turn), 170) +
      peak(110, 320, '#7890bd') +
      cloud(40 - 30 * swing(turn), 150) +
      waves(800, 90, 420, 0.3, '#74b592'),
  },
  forest: {
    colors: ['#bfe8d2', '#fbf6d5', '#4f9c7a'],
    // The phases `i / 7` and `i / 5` spread one full swing over a row, so the trees sway one after
    // another.
    draw: (turn) =>
      sun(120, 150, 48 + 5 * swing(turn), '#fffbe6') +
      many(7, (i) => fir(i * 124 + 8 * swing(turn, i / 7), 330 + (i % 3) * 36, '#8ac7a2')) +
      waves(700, 50, 360, 0.1, '#6fb48e') +
      many(5, (i) => fir(i * 170 + 20 - 14 * swing(turn, i / 5), 520 + (i % 2) * 50, '#43917a')) +
      waves(870, 40, 300, 0.6, '#357d68'),
  },
  city: {
    colors: ['#9a8fe0', '#fbc4c9', '#6e62a8'],
    draw: (turn) => sun(610, 130, 40, '#fff7e0') + many(7, (i) => house(i, turn)),
  },
  balloons: {
    colors: ['#ffd3a8', '#fff4dc', '#b5cf7d'],
    draw: (turn) =>
      waves(660, 110, 400, 0.15, '#d3dd94') +
      waves(790, 90, 340, 0.6, '#a5c875') +
      balloon(120, 190 + 26 * swing(turn), 1.1, '#ef6f7b') +
      balloon(620, 160 + 20 * swing(turn, 0.3), 0.75, '#5aa9e0') +
      balloon(380, 440 + 34 * swing(turn, 0.6), 1.4, '#9a7fdc'),
  },
} satisfies Record<string, Scene>;

/**
 * `satisfies` checks the scenes but keeps their keys, so a new entry joins this type and
 * `sceneNames` by itself.
 */
export type SceneName = keyof typeof scenes;

export const sceneNames = Object.keys(scenes) as SceneName[];

export const sceneColors = (name: SceneName) => scenes[name].colors;

/** The scene as an SVG document, with `foreground` standing in it. */
export function drawScene(name: SceneName, { turn = 0, foreground = '' } = {}) {
  // A caller without a person may pass `foreground` as undefined, and the default then leaves it
  // empty.
  const { colors, draw } = scenes[name];
  // The sky reaches its horizon colour at 65% of the height, about 624, and keeps it below. The
  // foreground comes last, in front of the scenery.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SCENE.width} ${SCENE.height}">
    <linearGradient id="sky" x2="0" y2=".65">
      <stop stop-color="${colors[0]}"/><stop offset="1" stop-color="${colors[1]}"/>
    </linearGradient>
    <rect width="100%" height="100%" fill="url(#sky)"/>${draw(turn)}${foreground}
  </svg>`;
}
