/*
 * Renders a looping background film: `loginScene` draws one moment, and `loginVideo` writes the
 * frames to a temporary folder and has ffmpeg join them. The loop closes because whatever moves
 * depends on time through functions that repeat after 1.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import sharp from 'sharp';
import { colors } from './palette';
import { heart, roundedBox, scatter, times } from './shapes';
import { at, fill, glow, picture, toSvg } from './svg';

/**
 * The yuv420p format halves the colour planes, so both sides have to stay even.
 */
const [WIDTH, HEIGHT] = [540, 1080];
const [RATE, SECONDS] = [24, 8];
const warm = [colors.coral, '#ff8a4c', colors.magenta, colors.rose, colors.pink];

/**
 * The phase counts whole turns: 0.25 gives 1, and 1 is back at 0.
 */
const wave = (phase: number) => Math.sin(phase * 2 * Math.PI);

/** Rises, fading in and out once a loop, so that the end joins the start. */
function drifting(time: number, index: number, count: number, rise: number, draw: (color: string) => string) {
  const age = (time + scatter(index, count)) % 1;
  // Steps of the golden ratio leave no clumps.
  const x = (((index * 0.618 + count * 0.1) % 1) - 0.5) * WIDTH + 14 * wave(age + index / 3);
  // The index gives each item its own height between -250 and 350. As its age grows it climbs by
  // `rise` in all, then jumps back down when the age wraps.
  const y = ((index + 0.5) / count) * 600 - 250 + rise * (0.5 - age);
  // The opacity is the squared sine of half a turn: 0 at age 0, 0.5 at 0.25, 1 at 0.5 and 0 again
  // at 1, which hides the jump.
  return at(
    { x, y, turn: 14 * wave(age + index / 5), opacity: wave(age / 2) ** 2 },
    draw(warm[index % warm.length] ?? colors.pink),
  );
}

/** The scene at `time`, from 0 to 1. It stays dark at the top, where the white word mark stands. */
export const loginScene = (time: number) =>
  picture(
    WIDTH,
    HEIGHT,
    WIDTH,
    fill(roundedBox(WIDTH, HEIGHT, 0), [colors.night, '#2c0f52', '#2a0b3d']),
    at({ x: -170 + 60 * wave(time), y: -40, opacity: 0.5 }, glow(860, colors.violet)),
    at({ x: 190, y: 150 + 70 * wave(time + 0.3), opacity: 0.5 }, glow(800, colors.pink)),
    at({ x: -110 - 70 * wave(time + 0.6), y: 400, opacity: 0.28 }, glow(640, colors.coral)),
    ...times(26, (index) =>
      drifting(time, index, 26, 110, (color) =>
        at({ opacity: 0.26 }, glow(50 + 110 * scatter(index, 1), color, 0.72)),
      ),
    ),
    ...times(34, (index) =>
      drifting(time, index, 34, 170, () => glow(8 + 10 * scatter(index, 2), colors.cream, 0.1)),
    ),
    ...times(15, (index) =>
      drifting(time, index, 15, 250, (color) => {
        const size = 26 + 52 * scatter(index, 3) ** 2;
        return at({ opacity: 0.3 }, glow(size * 2.6, color)) + fill(heart(size), [color, colors.pink], 0.85);
      }),
    ),
  );

/** Needs ffmpeg on the path. */
export async function loginVideo() {
  const folder = mkdtempSync(path.join(tmpdir(), 'login-video-'));
  try {
    // Of 192 frames the last is at 191/192. Time 1 would repeat the first frame and make the loop
    // stutter.
    for (let frame = 0; frame < RATE * SECONDS; frame++) {
      const scene = toSvg(loginScene(frame / (RATE * SECONDS)));
      await sharp(Buffer.from(scene))
        .png({ compressionLevel: 1 })
        .toFile(path.join(folder, `${frame}.png`));
    }
    // Split at spaces below, so no single option may contain one. The filter converts to bt709 and
    // the colour flags label the result; the two have to agree, or players show shifted colours.
    const options =
      `-loglevel error -framerate ${RATE} -i %d.png -vf scale=out_color_matrix=bt709,format=yuv420p ` +
      '-colorspace bt709 -color_primaries bt709 -color_trc iec61966-2-1 ' +
      '-c:v libx264 -preset slow -crf 25 -aq-mode 3 -threads 2 -movflags +faststart video.mp4';
    execFileSync('ffmpeg', options.split(' '), { cwd: folder });
    // Read into memory before `finally` deletes the folder, which also happens when a frame or
    // ffmpeg fails.
    return readFileSync(path.join(folder, 'video.mp4'));
  } finally {
    rmSync(folder, { recursive: true });
  }
}
