// The worker of src/device/pictures/redraw.web.ts.

const whole = { x: 0, y: 0, width: 1, height: 1 };

async function redraw({ picture, area = whole, longestEdge = Infinity, type, quality }) {
  const bitmap = await createImageBitmap(picture);
  const [left, top] = [area.x * bitmap.width, area.y * bitmap.height];
  const [across, down] = [area.width * bitmap.width, area.height * bitmap.height];
  // Shrinks but never enlarges: a cut of 4000 by 3000 with a `longestEdge` of 1000 is scaled by
  // 0.25 to 1000 by 750, and without a limit the scale stays 1.
  const scale = Math.min(1, longestEdge / Math.max(across, down));
  // A very thin strip could round to 0, and an empty canvas can't be turned into a blob.
  const [width, height] = [across, down].map((edge) => Math.max(1, Math.round(edge * scale)));

  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d');
  context.imageSmoothingQuality = 'high';
  context.drawImage(bitmap, left, top, across, down, 0, 0, width, height);
  return { blob: await canvas.convertToBlob({ type, quality }), width, height };
}

// A failure is posted as a message too, so the page gets an answer either way.
self.onmessage = async ({ data }) =>
  self.postMessage(await redraw(data).catch(({ message }) => ({ failure: message })));
