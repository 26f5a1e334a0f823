// Renders the stand-in server's sample videos and its voice sample. Needs ffmpeg.
// Run with: node --import tsx scripts/renderSampleClips.ts
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import sharp from 'sharp';
import { drawScene, type SceneName, sceneNames } from '../server/media/scenes';

const SECONDS = 4;
const FRAME_RATE = 20;
const folder = join(__dirname, '../server/media/clips');

/** Soft plucked notes that climb a chord from the given pitch. */
const tune = (hertz: number) =>
  `-f lavfi -i aevalsrc='0.2*sin(2*PI*${hertz}*(1+mod(floor(t*2),4)/4)*t)*sin(2*PI*mod(t,0.5))*exp(-6*mod(t,0.5))':d=${SECONDS}:s=22050`;

const SOUND = '-c:a aac -b:a 24k -movflags +faststart';
const PICTURE = '-c:v libx264 -preset slow -crf 30 -pix_fmt yuv420p -profile:v main';

function ffmpeg(options: string, file: string, input?: Buffer) {
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', ...options.split(' '), join(folder, file)], { input });
}

async function renderClip(scene: SceneName, index: number) {
  const count = SECONDS * FRAME_RATE;
  const frames = await Promise.all(
    Array.from({ length: count }, (_, frame) =>
      sharp(Buffer.from(drawScene(scene, { turn: frame / count })))
        .resize(432, 768)
        .png()
        .toBuffer(),
    ),
  );
  const inputs = `-f image2pipe -framerate ${FRAME_RATE} -i - ${tune(262 + index * 30)}`;
  ffmpeg(`${inputs} ${PICTURE} ${SOUND}`, `${scene}.mp4`, Buffer.concat(frames));
}

ffmpeg(`${tune(196)} ${SOUND}`, 'voice.m4a');
void Promise.all(sceneNames.map(renderClip));
