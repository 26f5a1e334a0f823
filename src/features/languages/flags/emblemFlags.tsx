/*
 * Draws the flags that carry a disc, star, crescent, wheel or other simple emblem, on a ground
 * from `Field`, `Bands` or `Stripes`. Spokes and rays are drawn once, pointing up, and carried
 * round a centre by `Around`. Turns are in degrees, clockwise from upright, as SVG has y pointing
 * down.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Around, At, Bands, Crescent, Field, flag, repeat, Star, Stripes } from './figures';

export const FlagJA = flag(
  <>
    <Field color="#fff" />
    <Circle cx={320} cy={240} r={144} fill="#bc002d" />
  </>,
);

export const FlagVI = flag(
  <>
    <Field color="#da251d" />
    <Star x={320} y={240} radius={144} color="#ff0" />
  </>,
);

export const FlagTR = flag(
  <>
    <Field color="#e30a17" />
    <Crescent x={240} y={240} radius={120} color="#fff" />
    <Star x={394} y={240} turn={-90} radius={60} color="#fff" />
  </>,
);

const smallStars = [
  { x: 240, y: 48 },
  { x: 288, y: 96 },
  { x: 288, y: 168 },
  { x: 240, y: 216 },
];
/**
 * Turns a star so that its point faces the large one at (120, 120). From (240, 48) that is
 * atan2(-120, -72), about -121 degrees: down and to the left.
 */
const towardsLargeStar = ({ x, y }: { x: number; y: number }) =>
  (Math.atan2(120 - x, y - 120) * 180) / Math.PI;

export const FlagZH = flag(
  <>
    <Field color="#ee1c25" />
    <Star x={120} y={120} radius={72} color="#ff0" />
    {smallStars.map((star) => (
      <Star key={star.y} {...star} turn={towardsLargeStar(star)} radius={24} color="#ff0" />
    ))}
  </>,
);

/**
 * Fourteen stripes are 34.3 high each, so the blue field ends with the eighth, at 274.3.
 */
export const FlagMS = flag(
  <>
    <Stripes count={14} first="#C00" second="#fff" />
    <Rect width={320} height={274.3} fill="#006" />
    <Crescent x={130} y={137} radius={100} color="#FC0" />
    <Star x={212} y={137} radius={76} points={14} color="#FC0" />
  </>,
);

/**
 * The 24 spokes are 15 degrees apart. Each dot lies 7.5 degrees off its spoke, halfway to the
 * next.
 */
export const FlagIN = flag(
  <>
    <Bands colors={['#f93', '#fff', '#128807']} />
    <At x={320} y={240}>
      <Circle r={60} fill="none" stroke="#008" strokeWidth={8} />
      <Circle r={11} fill="#008" />
      <Around count={24}>
        <Path d="M0-56L2-22L0-6L-2-22Z" fill="#008" />
        <Circle cx={7.3} cy={-55.5} r={2.8} fill="#008" />
      </Around>
    </At>
  </>,
);

/**
 * The triangle is equilateral, 415.7 being 480 times 0.866; its centre is a third of the way in,
 * at 138.6.
 */
export const FlagPH = flag(
  <>
    <Bands colors={['#0038a8', '#ce1126']} />
    <Path d="M0 0L415.7 240L0 480Z" fill="#fff" />
    <At x={138.6} y={240}>
      <Circle r={48} fill="#fcd116" />
      <Around count={8}>
        <Path d="M0-30L-6-96L0-102L6-96ZM-3-30L-17-86L-9-93ZM3-30L17-86L9-93Z" fill="#fcd116" />
      </Around>
      <Around count={3}>
        <Star x={200} turn={90} radius={27} color="#fcd116" />
      </Around>
    </At>
  </>,
);

const [whole, broken] = ['M-60 0H60', 'M-60 0H-5M5 0H60'];
/**
 * Bars are listed from the centre outwards, and land at 190, 220 and 250 from it.
 */
const trigrams = [
  { turn: -56.3, bars: [whole, whole, whole] },
  { turn: 56.3, bars: [broken, whole, broken] },
  { turn: 123.7, bars: [broken, broken, broken] },
  { turn: -123.7, bars: [whole, broken, whole] },
];

export const FlagKR = flag(
  <>
    <Field color="#fff" />
    <At x={320} y={240}>
      <At turn={33.7}>
        <Circle r={120} fill="#cd2e3a" />
        <Path d="M-120 0A60 60 0 0 0 0 0A60 60 0 0 1 120 0A120 120 0 0 1-120 0Z" fill="#0047a0" />
      </At>
      {trigrams.map(({ turn, bars }) => (
        <At key={turn} turn={turn}>
          {repeat(3, (index) => (
            <At y={-190 - index * 30}>
              <Path d={bars[index]} stroke="black" strokeWidth={20} />
            </At>
          ))}
        </At>
      ))}
    </At>
  </>,
);
