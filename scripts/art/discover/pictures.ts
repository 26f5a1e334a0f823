/*
 * Gathers the cards from the four picture modules, adds headers made here, and exports them in one
 * table from output path to picture. `headerAndCard`, `lowHeader` and `challenge` only place a
 * subject, with `challenge` building on `lowHeader`. `film` and `flute` are joined to strings so
 * that they can be reused as single pieces.
 */
import { header } from '../headers';
import { colors, gradients } from '../palette';
import { scatter, times } from '../shapes';
import { at, fill, type Picture, twinkle } from '../svg';
import { camera, featurePictures } from './features';
import { interestPictures } from './interests';
import { memberPictures } from './members';
import { signPictures } from './signs';
import { both, box, dot, goldStar, love, memberCard, men, padlock, playSign, women } from './things';

const { cream, gold, night, white } = colors;

/** A header that is also a card: its subject stands above the titles of both. */
const headerAndCard = (...subject: string[]) => header(at({ y: -98, scale: 1.2 }, ...subject));

/** The same for a header of 200 points, which leaves less room. */
const lowHeader = (...subject: string[]) => header(at({ y: -88, scale: 0.92 }, ...subject));

/**
 * The frame is 52 high on a strip of 84, which leaves bands of 16 above and below. The holes run
 * along their middles, at y -34 and 34, seven to a row from x -45 to 45.
 */
const film = [
  box(0, 0, [116, 84, 9], night),
  box(0, 0, [104, 52, 4], gradients.ice),
  ...[-34, 34].flatMap((y) => times(7, (hole) => box(hole * 15 - 45, y, [8, 7, 2], white))),
].join('');

/**
 * The drink is painted over the translucent glass and starts 16 below its rim. The stem runs from
 * y 3 to 39 and so overlaps both the bowl and the foot.
 */
const flute = [
  fill('M-11,-50 H11 C14,-14 9,2 0,4 C-9,2 -14,-14 -11,-50 Z', white, 0.45),
  fill('M-10,-34 H10 C10,-12 7,-1 0,1 C-7,-1 -10,-12 -10,-34 Z', gradients.gold),
  box(0, 21, [3.5, 36], cream),
  box(0, 40, [24, 4, 2], cream),
].join('');

/**
 * Separate seeds 11, 12 and 13 keep a dot's x, y and size independent. A value of 0.5 from each
 * gives a dot of 4.5 at (0, -105). The dots come first, so the glasses stand in front.
 */
const lounge = header(
  ...times(40, (index) =>
    dot(
      scatter(index, 11) * 400 - 200,
      scatter(index, 12) * 150 - 180,
      2 + scatter(index, 13) * 5,
      gold,
      0.55,
    ),
  ),
  at({ y: -76, scale: 1.15 }, both(at({ x: 24, turn: -15 }, flute)), twinkle(0, -56, 22, cream)),
);

/** Above a title of up to three lines: what is to be done, between the stars to be won. */
const challenge = (...subject: string[]) =>
  lowHeader(at({ y: -12 }, ...subject, both(goldStar(88, 14, 30, 14), goldStar(118, 36, 18, -10))));

/**
 * When two modules use the same key, the later spread silently wins, so names have to be unique
 * across the four.
 */
const cards = { ...featurePictures, ...memberPictures, ...interestPictures, ...signPictures };

/**
 * A card's key becomes its path, as `chat` becomes `discover/chat.jpg`, so renaming a key renames
 * the picture. The entries written out below the spread would replace a card with the same path.
 */
export const discoverPictures: Record<string, Picture> = {
  ...Object.fromEntries(Object.entries(cards).map(([name, card]) => [`discover/${name}.jpg`, card])),
  'discover/reelchallenge.jpg': challenge(at({ y: 14, turn: -5 }, film, playSign(white))),
  'discover/snapflirt_challenge.jpg': challenge(...camera),
  'vip-header.jpg': lounge,
  'private-photos.jpg': headerAndCard(
    at({ x: -38, turn: -12 }, memberCard(men[1], gradients.ice)),
    at({ x: 14, turn: 7 }, memberCard(women[0], gradients.berry)),
    at({ x: 54, y: 18 }, padlock),
  ),
  'privatevideos-header.jpg': lowHeader(
    at({ x: -10, turn: -6 }, film, playSign(white)),
    at({ x: 52, y: 18 }, padlock),
  ),
  'myvideos-header.jpg': lowHeader(at({ turn: 5 }, film, playSign(white)), love(58, 26, 36, 12)),
  'matchvideo-header.jpg': headerAndCard(
    at({ turn: 5 }, film, love(0, 1, 44)),
    love(72, -30, 22, 16, gradients.gold),
  ),
};
