import { cardVideo } from './cardVideo';

const reel = { url: 'reel.mp4' };

test.each([
  [{ approved: true, url: 'own.mp4' }, reel, { source: 'own.mp4', fit: 'contain' }],
  [{ approved: false, url: 'own.mp4' }, reel, { source: 'reel.mp4', fit: 'cover' }],
  [{ approved: true, url: null }, reel, { source: 'reel.mp4', fit: 'cover' }],
  [{ approved: false, url: 'own.mp4' }, null, undefined],
  [null, { url: null }, undefined],
])('the match video %j and the reel %j give %j', (matchVideo, latestReel, video) => {
  expect(cardVideo({ matchVideo, latestReel })).toEqual(video);
});
