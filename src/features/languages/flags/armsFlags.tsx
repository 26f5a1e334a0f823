/*
 * Draws the flags whose coat of arms needs many shapes. Each part is drawn round an origin of its
 * own and then moved, turned and scaled into place with `At`, on the 640 by 480 ground that `flag`
 * sets up. Later shapes paint over earlier ones, so the order of the elements is part of the
 * drawing. Spain and Portugal share the castle and the round shield, and figures drawn for one
 * side are completed by `BothSides`.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { At, Bands, BothSides, flag, repeat } from './figures';

// The arms keep what can be told apart on a flag of a finger's width.

const castle = 'M-9 9V0H-7V-7H-4V-2H-2V-10H2V-2H4V-7H7V0H9V9Z';
const roundShield = 'M-50-60H50V12A50 50 0 0 1-50 12Z';

const crown = (
  <>
    <Path d="M-38 0C-66-34-24-46 0-40C24-46 66-34 38 0Z" fill="#ad1519" stroke="#c8b100" strokeWidth={5} />
    <Path d="M0 0V-60M-7-53H7M-18 0Q-32-32 0-40Q32-32 18 0" fill="none" stroke="#c8b100" strokeWidth={5} />
    <Path
      d="M-38 4L-44-16L-28-9L-19-19L-10-10L0-20L10-10L19-19L28-9L44-16L38 4Z"
      fill="#c8b100"
      stroke="black"
      strokeWidth={0.6}
    />
    <Path d="M-28-2H28" stroke="#058e6e" strokeWidth={4} strokeDasharray="6 6.5" />
  </>
);

/**
 * The grey ground is left bare as the upper right quarter; the other three quarters are painted
 * over it. The black outline comes last, to cover the joins at the edge.
 */
const spanishShield = (
  <>
    <Path d={roundShield} fill="#ccc" />
    <Path d="M-50-60H0V0H-50ZM0 0H50V12Q49 48 18 56Q4 52 0 38Z" fill="#ad1519" />
    <Path d="M-50 0H0V38Q-4 52-18 56Q-49 48-50 12Z" fill="#c7b500" />
    <Path d="M-42 0V37M-31 0V50M-19 0V55M-8 0V49" stroke="#ad1519" strokeWidth={5.5} />
    <At x={-25} y={-30} scale={2}>
      <Path d={castle} fill="#c8b100" />
    </At>
    <Path
      d="M26-22L22-42L11-47M23-36L11-34M26-22L16-18L15-10M26-22L34-11M29-24Q42-26 38-46"
      fill="none"
      stroke="#db4446"
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Path d="M21-48L27-25" stroke="#ed72aa" strokeWidth={11} strokeLinecap="round" />
    <Path
      d="M7 7H43V30L25 48L7 40ZM7 7L40 36M43 7L7 40M25 7V48M7 23H43"
      fill="none"
      stroke="#c8b100"
      strokeWidth={2.5}
    />
    <Circle cy={53} r={4.5} fill="#ffd691" stroke="#058e6e" strokeWidth={2} />
    <Circle r={15} fill="#005bbf" stroke="#ad1519" strokeWidth={4} />
    <Path d="M-5-8V0M5-8V0M0 2V10" stroke="#c8b100" strokeWidth={4} />
    <Path d={roundShield} fill="none" stroke="black" strokeWidth={0.9} />
  </>
);

/**
 * Yellow given twice fills the middle half, y 120 to 360. The lower edge of the crown's base, y 4,
 * lands at -61, just above the shield's top at -60. One pillar is drawn at x 80 and mirrored to
 * -80.
 */
export const FlagES = flag(
  <>
    <Bands colors={['#AA151B', '#F1BF00', '#F1BF00', '#AA151B']} />
    <At x={208} y={266}>
      {spanishShield}
      <At y={-65}>{crown}</At>
      <BothSides>
        <At x={80}>
          <Rect x={-8} y={-40} width={16} height={88} fill="#fff" stroke="black" strokeWidth={0.6} />
          <Path d="M-12-42H12M-14 50H14" stroke="#c8b100" strokeWidth={9} />
          <Path d="M-17 60q4-5 8.5 0t8.5 0t8.5 0t8.5 0" fill="none" stroke="#0039f0" strokeWidth={8} />
          <Path
            d="M-28-8Q-14-18-9-12M9-12Q28-4 0 2T-9 18M9 18L18 26"
            fill="none"
            stroke="#ad1519"
            strokeWidth={8}
          />
          <At y={-48} scale={0.3}>
            {crown}
          </At>
        </At>
      </BothSides>
    </At>
  </>,
);

/**
 * The last two stand closer together, as at x 40 a castle's outer corner would stick out of the
 * shield's round foot.
 */
const castlePlaces = [
  [-40, -49],
  [0, -49],
  [40, -49],
  [-40, -2],
  [40, -2],
  [-28, 40],
  [28, 40],
];
const quincunx = [
  [0, 0],
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
] as const;

/**
 * Adding and subtracting x and y tips the upright cross of `quincunx` into the five of a die: (1,
 * 0) goes to (4, 4.5) and (0, 1) to (4, -4.5).
 */
const smallBlueShield = (
  <>
    <At scale={0.16}>
      <Path d={roundShield} fill="#039" />
    </At>
    {quincunx.map(([x, y], index) => (
      <Circle key={index} cx={(x + y) * 4} cy={(x - y) * 4.5} r={1.5} fill="#fff" />
    ))}
  </>
);

const armillarySphere =
  'M0-98A98 98 0 0 0 0 98A98 98 0 0 0 0-98V98M-98 0Q0 24 98 0M-82-54Q0-38 82-54M-82 54Q0 72 82 54M-90-38Q-10 30 90 38';

/**
 * Two of five bands are green, so the colours meet at x 256, where the sphere is centred. It is
 * stroked twice, black at 14 and yellow at 12, which leaves a black edge of 1 on either side.
 */
export const FlagPT = flag(
  <>
    <Bands upright colors={['#060', '#060', 'red', 'red', 'red']} />
    <At x={256} y={240} scale={1.14}>
      <Path d={armillarySphere} fill="none" stroke="black" strokeWidth={14} strokeLinejoin="round" />
      <Path d={armillarySphere} fill="none" stroke="#ff0" strokeWidth={12} strokeLinejoin="round" />
      <At scale={1.1}>
        <Path d={roundShield} fill="red" stroke="#fff" strokeWidth={4} />
        <At scale={0.6}>
          <Path d={roundShield} fill="#fff" />
        </At>
        {castlePlaces.map(([x, y], index) => (
          <At key={index} x={x} y={y} scale={0.72}>
            <Path d={castle} fill="#ff0" />
          </At>
        ))}
        {quincunx.map(([x, y], index) => (
          <At key={index} x={x * 19} y={y * 23}>
            {smallBlueShield}
          </At>
        ))}
      </At>
    </At>
  </>,
);

const slovakShield = 'M-88-112H88C92-40 104 60 0 120C-104 60-92-40-88-112Z';

/**
 * Only the right half of the cross and hills is drawn. It starts at x -1, so the mirrored halves
 * overlap and no seam shows down the middle.
 */
export const FlagSK = flag(
  <>
    <Bands colors={['#fff', '#0b4ea2', '#ee1c25']} />
    <At x={200} y={240}>
      <Path d={slovakShield} fill="#ee1c25" />
      <BothSides>
        <Path d="M-1-92H13L9-63L43-68V-44L8-49V-24L59-30V-4L8-10V44H-1Z" fill="#fff" />
        <Path d="M-1 28C15 28 25 38 30 52C40 34 62 36 73 53Q50 92-1 120Z" fill="#0b4ea2" />
      </BothSides>
      <Path d={slovakShield} fill="none" stroke="#fff" strokeWidth={9} />
    </At>
  </>,
);

// The thirteen red squares, those of the last rows cut by the shield's round foot.
const chequers =
  'M-90-100h36v36h-36ZM-18-100h36v36h-36ZM54-100h36v36h-36ZM-54-64h36v36h-36ZM18-64h36v36h-36Z' +
  'M-90-28h36v36h-36ZM-18-28h36v36h-36ZM54-28h36v36h-36ZM-54 8h36v36h-36ZM18 8h36v36h-36Z' +
  'M-18 44h36v34Q0 82-18 78ZM-54 44V62Q-64 54-72 44ZM54 44V62Q64 54 72 44Z';
const crownShield = 'M-18 0L-24-56L0-72L24-56L18 0Z';
const crownShields = [
  {
    turn: -20,
    field: '#0093dd',
    charge: (
      <>
        <Circle cy={-46} r={7} fill="#f7db17" />
        <Path d="M-15-30Q0-2 15-30Q0-18-15-30Z" fill="#fff" />
      </>
    ),
  },
  { turn: -10, field: '#171796', charge: <Path d="M-22-40H22M-19-16H19" stroke="red" strokeWidth={12} /> },
  {
    turn: 0,
    field: '#0093dd',
    charge: <Path d="M-10-44v4M10-44v4M0-22v4" stroke="#f7db17" strokeWidth={14} strokeLinecap="round" />,
  },
  {
    turn: 10,
    field: '#171796',
    charge: (
      <Path
        d="M-9-12V-30H11V-12M11-25H-9L-11-42L-15-39M-11-42L-2-51"
        fill="none"
        stroke="#f7db17"
        strokeWidth={6}
      />
    ),
  },
  {
    turn: 20,
    field: '#0093dd',
    charge: (
      <>
        <Path d="M-21-26H21" stroke="#fff" strokeWidth={24} />
        <Path d="M-21-26H21" stroke="red" strokeWidth={17} />
        <Path d="M-13-26H13" stroke="black" strokeWidth={6} />
        <Circle cy={-52} r={7} fill="#f7db17" />
      </>
    ),
  },
];
const croatianShield = 'M-90-100H90V-10A90 90 0 0 1-90-10Z';

/**
 * Each small shield turns about a point at y 106, with its foot 218 above it. Seen from there it
 * is about 10 degrees wide, the step between turns, so neighbours just touch. At 20 degrees the
 * middle of the foot drops to about y -99, and the large shield, painted later, covers it.
 */
export const FlagHR = flag(
  <>
    <Bands colors={['red', '#fff', '#171796']} />
    <At x={320} y={272} scale={1.08}>
      {crownShields.map(({ turn, field, charge }) => (
        <At key={turn} y={106} turn={turn}>
          <At y={-218}>
            <Path d={crownShield} fill={field} />
            {charge}
            <Path d={crownShield} fill="none" stroke="#fff" strokeWidth={3} />
          </At>
        </At>
      ))}
      <Path d={croatianShield} fill="#fff" stroke="#fff" strokeWidth={9} />
      <Path d={chequers} fill="red" />
      <Path d={croatianShield} fill="none" stroke="red" strokeWidth={3} />
    </At>
  </>,
);

/**
 * The walls name no colours here and take fill and stroke from the group round them in `FlagKM`.
 */
const tower = (
  <>
    <Path d="M-24 70V0C-26-30-14-58-5-68L0-82L5-68C14-58 26-30 24 0V70Z" />
    <Path d="M-24 0H24M-23-18H23M-19-36H19M-12-54H12M-9 40V18L0 8L9 18V40" fill="none" />
  </>
);

/**
 * Painted from back to front: the rear wall, the side towers, the middle one, then the base that
 * hides their feet. The dashed line, 16 thick with dashes of 4, becomes a row of small posts. Each
 * step is 24 wider than the one above, from 268 to 316.
 */
export const FlagKM = flag(
  <>
    <Bands colors={['#032ea1', '#e00025', '#e00025', '#032ea1']} />
    <G transform="translate(320 240)" fill="#fff" stroke="black" strokeWidth={2.5}>
      <Rect x={-112} y={6} width={224} height={54} />
      <BothSides>
        <At x={88} y={-6} scale={0.88}>
          {tower}
        </At>
      </BothSides>
      <At y={-18} scale={1.1}>
        {tower}
      </At>
      <Rect x={-126} y={30} width={252} height={32} />
      <Path d="M-116 48H116" strokeWidth={16} strokeDasharray="4 8" />
      {repeat(3, (step) => (
        <Rect x={-134 - step * 12} y={62 + step * 13} width={268 + step * 24} height={13} />
      ))}
      <Path d="M-14 101V30L0 16L14 30V101Z" />
    </G>
  </>,
);
