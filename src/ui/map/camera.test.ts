import { confined, inView, onTheWay, pointAt, project, zoomed } from './camera';

const size = { width: 350, height: 200 };
const berlin = { latitude: 52.52, longitude: 13.405 };
const lima = { latitude: -12.05, longitude: -77.04 };
const over = (point: typeof berlin, scale: number) => ({ ...project(point), scale });

test.each([berlin, lima])('a tap where %j is drawn gives that point', (point) => {
  const camera = over({ latitude: 20, longitude: -30 }, 500);
  expect(pointAt(inView(project(point), camera, size), camera, size)).toEqual(point);
});

test('zooming keeps the point under the fingers', () => {
  const [camera, fingers] = [over(berlin, 2000), { x: 40, y: 170 }];
  expect(pointAt(fingers, zoomed(camera, 9000, fingers, size), size)).toEqual(pointAt(fingers, camera, size));
});

test('the view never leaves the world', () => {
  const camera = confined({ x: 3, y: -1, scale: 10 }, size, 5000);
  expect(pointAt({ x: 0, y: 0 }, camera, size).longitude).toBe(-180);
  expect(pointAt({ x: 350, y: 0 }, camera, size)).toEqual({ latitude: 85.05113, longitude: 180 });
});

test.each([350, 20_000])('a glide from the scale %d ends on its goal, and is high at half way', (scale) => {
  const [from, to] = [over(berlin, scale), over(lima, 20_000)];
  const end = onTheWay(from, to, 1, size);
  expect(pointAt({ x: 175, y: 100 }, end, size)).toEqual(lima);
  expect(end.scale).toBeCloseTo(20_000);
  expect(onTheWay(from, to, 0.5, size).scale).toBeLessThan(3000);
});
