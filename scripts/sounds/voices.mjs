// The instruments. A voice is a length in seconds and its sample at each moment.

const TAU = 2 * Math.PI;
const SCALE = ['C', 'C#', 'D', 'D#', 'E', 'F', 'F#', 'G', 'G#', 'A', 'A#', 'B'];

/** "A4" is 440 Hz. */
export const pitch = (note) =>
  440 * 2 ** ((SCALE.indexOf(note.slice(0, -1)) - 9) / 12 + Number(note.at(-1)) - 4);

const ease = (share) => Math.sin((Math.PI / 2) * Math.min(1, Math.max(0, share))) ** 2;

/** Starts and ends at rest, so that nothing clicks. */
const voice = ({ length, attack, release }, sample) => ({
  length,
  sample: (time) => ease(time / attack) * ease((length - time) / release) * sample(time),
});

const sum = (list, term) => list.reduce((total, item) => total + term(item), 0);
const HARMONICS = Array.from({ length: 12 }, (_, index) => index + 1);

/** Something struck. A partial is its frequency ratio, its level and how fast it dies away. */
const struck = (partials) => (note, length) =>
  voice({ length, attack: 0.002, release: length / 3 }, (time) =>
    sum(
      partials,
      ([ratio, level, decay]) =>
        level * Math.exp((-decay * time) / length) * Math.sin(TAU * pitch(note) * ratio * time),
    ),
  );

export const wood = struck([
  [1, 1, 6],
  [2.4, 0.3, 12],
  [3.9, 0.12, 20],
]);

export const bell = struck([
  [1, 1, 5],
  [2, 0.25, 8],
  [3, 0.08, 12],
  [4.2, 0.04, 20],
]);

/** The phase of a tone that slides evenly from one note to another. */
function slide(from, to, length) {
  const rate = Math.log(pitch(to) / pitch(from)) / length;
  return (time) => (TAU * pitch(from) * Math.expm1(rate * time)) / rate;
}

export function bubble(from, to, length) {
  const phase = slide(from, to, length);
  return voice(
    { length, attack: 0.006, release: length * 0.8 },
    (time) => Math.sin(phase(time)) + 0.1 * Math.sin(2 * phase(time)),
  );
}

/** A slide whistle that trembles towards its end. */
export function whistle(from, to, length) {
  const phase = slide(from, to, length);
  return voice({ length, attack: 0.03, release: length / 2 }, (time) => {
    const angle = phase(time) + 2 * ease(time / length) * Math.sin(TAU * 7 * time);
    return Math.sin(angle) + 0.2 * Math.sin(2 * angle) + 0.06 * Math.sin(3 * angle);
  });
}

/** Brass grows brighter as the breath comes, and darker as it goes. */
export const brass = (note, length) =>
  voice({ length, attack: 0.025, release: length * 0.45 }, (time) => {
    const brightness = 0.3 + 0.38 * ease(time / 0.06) * Math.exp(-0.6 * time);
    const angle = TAU * pitch(note) * time + 0.4 * ease(time / 0.5) * Math.sin(TAU * 5.5 * time);
    return 0.5 * sum(HARMONICS, (order) => brightness ** (order - 1) * Math.sin(order * angle));
  });
