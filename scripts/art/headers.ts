/*
 * Composes square pictures in which a subject stands on a shared dark backdrop with soft lights.
 * `header` paints the backdrop and raises the subject by 24, while `photo` frames a small scene as
 * a print that can be turned and scaled like any other part. Scenes such as `hills`, `sea` and
 * `ownVideo` are plain strings or lists of them, reused in several pictures. All of it runs when
 * the module loads, so constants must stand above their first use.
 */
import { colors, type Gradient, gradients } from './palette';
import { bust } from './people';
import { serviceLogos } from './services';
import { bolt, circle, roundedBox, scatter, star, times } from './shapes';
import { at, fill, glow, inside, picture, shinyHeart, stroke, twinkle } from './svg';

const { coral, gold, magenta, pink, plum, rose, violet, white } = colors;

/** The large picture at the top of a screen. Its buttons stand above the subject and its title below. */
export const header = (...subject: string[]) =>
  picture(
    400,
    400,
    800,
    fill(roundedBox(400, 400, 0), [plum, '#2a0b3d']),
    at({ x: -120, y: -90, opacity: 0.8 }, glow(520, violet)),
    at({ x: 130, y: 20, opacity: 0.7 }, glow(480, pink)),
    ...times(16, (index) =>
      at(
        { x: scatter(index, 1) * 400 - 200, y: scatter(index, 2) * 320 - 200, opacity: 0.13 },
        glow(24 + scatter(index, 3) * 60, index % 2 ? rose : coral, 0.8),
      ),
    ),
    at({ y: -24 }, ...subject),
    // Clear of the corners, where a screen has its cross and its logo.
    twinkle(-84, -170, 22, gold),
    twinkle(70, -178, 14),
    twinkle(-150, 62, 13, colors.aqua),
  );

/**
 * Six faint lines, 3 to 18 wide, lie on top of each other. Close to the outline they add up to 1 -
 * 0.95^6, about 26% dark, and at the rim, 9 away, just 5% is left. The shape itself has to be
 * drawn afterwards, as the lines also spread inwards.
 */
const shadow = (outline: string) =>
  at({ y: 5 }, ...times(6, (index) => stroke(outline, colors.night, 3 + index * 3, 0.05)));

/** An instant photo of a scene that is 100 by 100. */
function photo(sky: Gradient, ...scene: string[]) {
  // With the view raised by 12, the paper shows 8 at the top and sides and 70 - 38 = 32 below, the
  // broad foot of an instant print. A scene has its origin in the middle of the view, so its edges
  // are at 50.
  const [paper, view] = [roundedBox(116, 140, 10), roundedBox(100, 100, 5)];
  return (
    shadow(paper) + fill(paper, gradients.paper) + at({ y: -12 }, inside(view, fill(view, sky), ...scene))
  );
}

const hills = [
  at({ x: -18, y: -20 }, fill(circle(24), colors.cream)),
  fill('M-50,20 Q-24,-8 4,22 Q30,-6 50,12 V50 H-50 Z', gradients.leaf),
];
/**
 * The sun spans -11 to 35 and the water, drawn over it, begins at 16, so the sun seems to be
 * setting.
 */
const sea = [
  at({ x: 12, y: 12 }, fill(circle(46), colors.cream)),
  fill('M-50,16 H50 V50 H-50 Z', [magenta, violet]),
];

const myPhotos = header(
  at({ x: -88, y: 10, turn: -15, scale: 0.95 }, photo(gradients.ice, ...hills)),
  at({ x: 88, y: 10, turn: 14, scale: 0.95 }, photo([gold, coral], ...sea)),
  at({ y: -6, turn: -2, scale: 1.2 }, photo(gradients.berry, bust([white, rose]))),
  at({ x: 56, y: 70, turn: 12 }, shinyHeart(54, gradients.primary)),
);

const shield =
  'M0,-84 C22,-68 46,-62 68,-62 C74,14 52,62 0,88 C-52,62 -74,14 -68,-62 C-46,-62 -22,-68 0,-84 Z';
/**
 * Nested scales multiply: the photo ends up at 0.78 * 1.2 = 0.94 of its size and the shield at
 * 0.78 * 0.8 = 0.62.
 */
const verify = header(
  at(
    { y: -40, scale: 0.78 },
    at({ x: -48, turn: -9, scale: 1.2 }, photo(gradients.berry, bust([white, rose]))),
    at(
      { x: 62, y: 22, turn: 6, scale: 0.8 },
      shadow(shield),
      fill(shield, gradients.ice),
      stroke(shield, white, 7),
      stroke('M-28,2 L-8,24 L30,-22', white, 15),
    ),
  ),
);

const rising = [gradients.ice, gradients.berry, gradients.primary, [gold, coral]].map((paint, index) => {
  // Heights run 36, 62, 88, 114. Lifting a bar by half its height puts its foot at y = 4 whatever
  // its height: the last one is centred on -53 and spans -110 to 4. Steps of 46 leave gaps of 10
  // between bars 36 wide.
  const height = 36 + index * 26;
  const bar = roundedBox(36, height, 9);
  return at({ x: index * 46 - 69, y: 4 - height / 2 }, shadow(bar), fill(bar, paint));
});
// It is a card's picture too, whose title begins higher.
const popularity = header(
  at(
    { y: -48, scale: 0.75 },
    ...rising,
    at({ x: 72, y: -118, turn: 12 }, fill(star(52), gradients.gold)),
    at({ x: -72, y: -64, turn: -14 }, shinyHeart(40, gradients.primary)),
  ),
);

// The offers write over the middle of their picture.
const offer = header(
  at({ x: -152, y: -14, turn: -10 }, fill(bolt(84), gradients.gold)),
  at({ x: 152, y: 62, turn: 14 }, fill(star(60), gradients.gold)),
);

const playing = at({ y: 2 }, fill('M-14,-20 L22,0 L-14,20 Z', white, 0.9));
const addReel = header(
  at({ x: -170, y: -18, turn: -12, scale: 0.5 }, photo(gradients.ice, ...hills, playing)),
  at({ x: 170, y: -6, turn: 12, scale: 0.5 }, photo([gold, coral], ...sea, playing)),
  at({ y: -88, turn: -3, scale: 0.42 }, photo(gradients.berry, playing)),
);

// The score stands between a photo that got a no and one that got a yes.
const no = fill(circle(44), gradients.night) + stroke('M-9,-9 L9,9 M9,-9 L-9,9', white, 5);
/**
 * The badges are inside the scaled groups, so they tilt and shrink with their photos: the heart of
 * 52 comes out about 32 wide. Both sit on the side that faces the score.
 */
const matchScore = header(
  at(
    { x: -112, y: -6, turn: -14, scale: 0.62 },
    photo(gradients.ice, bust([white, rose])),
    at({ x: 46, y: 56 }, no),
  ),
  at(
    { x: 112, y: -6, turn: 14, scale: 0.62 },
    photo(gradients.berry, bust([white, rose])),
    at({ x: -46, y: 56 }, shinyHeart(52, gradients.primary)),
  ),
);

/**
 * Takes a logo's markup without its canvas, so that it can be placed inside another picture. A
 * name that `serviceLogos` lacks fails to compile.
 */
const service = (name: keyof typeof serviceLogos) => serviceLogos[name].body;
/**
 * The connecting lines come first, so that the photo and the logos cover their ends.
 */
const socialIntegrations = header(
  stroke('M-104,0 L0,-56 L104,0 M0,-56 V30', white, 3, 0.35),
  at({ y: -62, scale: 0.62 }, photo(gradients.berry, bust([white, rose]))),
  at({ x: -104, y: -10, turn: -10, scale: 0.62 }, service('spotify-logo.png')),
  at({ x: 104, y: -10, turn: 10, scale: 0.62 }, service('tiktok-logo.png')),
  at({ y: 22 }, fill(circle(54), white), at({ scale: 0.36 }, service('google-logo.png'))),
);

const playButton = fill(circle(64), gradients.primary) + at({ x: 1, y: -2, scale: 0.8 }, playing);
/**
 * The button is centred near the view's lower right corner, at 50,38, and lies outside the photo's
 * clip, so it overlaps the frame uncut.
 */
const ownVideo = at(
  { turn: -4 },
  photo(gradients.berry, bust([white, rose])),
  at({ x: 50, y: 40 }, playButton),
);
const matchVideo = header(
  at({ y: -20, scale: 0.72 }, ownVideo),
  at({ x: -92, y: -6, turn: -14 }, shinyHeart(50, gradients.primary)),
  at({ x: 112, y: -14, turn: 14 }, shinyHeart(32, gradients.primary)),
);
const aiMatchVideo = header(
  at({ x: -104, y: -14, turn: -16, scale: 0.52 }, photo(gradients.ice, ...hills)),
  at({ x: 104, y: -22, turn: 14, scale: 0.52 }, photo([gold, coral], ...sea)),
  at({ y: -24, scale: 0.8 }, ownVideo),
  twinkle(-58, -72, 40, gold),
  twinkle(58, -82, 24, gold),
);

/** Only a landscape: an animation plays in front of it. */
const travelPlans = header(
  at({ x: 120, y: 44 }, glow(220, gold), fill(circle(64), colors.cream)),
  fill('M-200,70 L-150,10 L-112,52 L-76,26 L0,100 L70,60 L108,84 L160,40 L200,72 V224 H-200 Z', [
    magenta,
    violet,
  ]),
  fill('M-200,104 Q-120,62 -30,104 T200,92 V224 H-200 Z', gradients.night),
);

/**
 * These names end in .jpg, a format without transparency. The opaque square that `header` paints
 * first leaves no part of the canvas bare.
 */
export const headerPictures = {
  'add-reel-header.jpg': addReel,
  'ai-match-video.jpg': aiMatchVideo,
  'boost-offer-header.jpg': offer,
  'match-score.jpg': matchScore,
  'matchvideo-header.jpg': matchVideo,
  'popularity.jpg': popularity,
  'myphotos-header.jpg': myPhotos,
  'social-integrations.jpg': socialIntegrations,
  'travelplans.jpg': travelPlans,
  'verify.jpg': verify,
};
