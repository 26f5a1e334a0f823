import type { Area } from '@/device/media/mediaPicker.types';

export type Size = { width: number; height: number };

/** How a picture lies behind the frame: enlarged by `zoom`, its middle `x` and `y` points off the frame's. */
export type Framing = { x: number; y: number; zoom: number };

const MAX_ZOOM = 4;

/** The picture's size on the screen when it just covers the frame. */
export function covering(picture: Size, frame: Size): Size {
  const scale = Math.max(frame.width / picture.width, frame.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

function within(value: number, least: number, most: number) {
  'worklet';
  return Math.min(Math.max(value, least), most);
}

/** Moves the picture and zooms about the frame's middle, but never uncovers the frame. */
export function reframe(from: Framing, by: Partial<Framing>, cover: Size, frame: Size): Framing {
  'worklet';
  const zoom = within(from.zoom * (by.zoom ?? 1), 1, MAX_ZOOM);
  const slackX = (cover.width * zoom - frame.width) / 2;
  const slackY = (cover.height * zoom - frame.height) / 2;
  return {
    x: within((from.x * zoom) / from.zoom + (by.x ?? 0), -slackX, slackX),
    y: within((from.y * zoom) / from.zoom + (by.y ?? 0), -slackY, slackY),
    zoom,
  };
}

/** The part of the picture that the frame shows. */
export function framedArea(framing: Framing, cover: Size, frame: Size): Area {
  // The window may have changed its size since the last move.
  const { x, y, zoom } = reframe(framing, {}, cover, frame);
  const [across, down] = [cover.width * zoom, cover.height * zoom];
  return {
    x: 0.5 - (frame.width / 2 + x) / across,
    y: 0.5 - (frame.height / 2 + y) / down,
    width: frame.width / across,
    height: frame.height / down,
  };
}
