// Renders the app's sounds into assets/sound. Needs ffmpeg.
import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { scores } from './sounds/scores.mjs';

const RATE = 44100;
// Some players cut a file's last moments.
const SILENT_END = 0.04;

function render({ peak, notes }) {
  const length = Math.max(...notes.map(([start, voice]) => start + voice.length)) + SILENT_END;
  const samples = new Float32Array(Math.ceil(length * RATE));
  // Notes may overlap, so each is added to what is already there. A note without a level counts as
  // 1.
  for (const [start, voice, level = 1] of notes) {
    const first = Math.round(start * RATE);
    for (let index = 0; index < voice.length * RATE; index++) {
      samples[first + index] += level * voice.sample(index / RATE);
    }
  }
  const loudest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  // Scales the whole mix so that its loudest sample lands on `peak`: a peak of -14 dB gives 10 **
  // -0.7, about 0.2 of full scale. The notes' levels therefore set just their balance within one
  // sound.
  return samples.map((sample) => (sample / loudest) * 10 ** (peak / 20));
}

const encoding = `-v error -y -f f32le -ar ${RATE} -ac 1 -i - -q:a 4 -bitexact`.split(' ');

for (const [name, score] of Object.entries(scores)) {
  const file = fileURLToPath(new URL(`../assets/sound/${name}.mp3`, import.meta.url));
  // ffmpeg reads the bare samples from its standard input, so `encoding` must state their format,
  // rate and single channel.
  execFileSync('ffmpeg', [...encoding, file], { input: Buffer.from(render(score).buffer) });
}
