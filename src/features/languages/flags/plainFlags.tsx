/*
 * Builds the flags that need no more than bands, stripes, crosses and a few straight-edged shapes.
 * `horizontal`, `vertical` and `nordic` turn a list of colours into a finished component when the
 * module loads. Bands are equal, so a colour is repeated to make its band wider, and later shapes
 * cover earlier ones.
 */
import { Path } from 'react-native-svg';
import { Bands, Cross, Field, flag, Stripes } from './figures';

const horizontal = (...colors: string[]) => flag(<Bands colors={colors} />);
const vertical = (...colors: string[]) => flag(<Bands upright colors={colors} />);

/**
 * The crosses are painted in the order given, so the wider one comes first: in `FlagNO` blue at 60
 * over white at 120 leaves 30 of white on each side. Each colour is also a key and must not
 * repeat.
 */
const nordic = (field: string, ...crosses: [color: string, width: number][]) =>
  flag(
    <>
      <Field color={field} />
      {crosses.map(([color, width]) => (
        <Cross key={color} x={232} color={color} width={width} />
      ))}
    </>,
  );

export const FlagBG = horizontal('#fff', '#00966e', '#d62612');
export const FlagDE = horizontal('black', '#d00', '#ffce00');
export const FlagET = horizontal('#1791ff', 'black', '#fff');
export const FlagHU = horizontal('#d43516', '#fff', '#388d00');
export const FlagID = horizontal('#e70011', '#fff');
export const FlagLT = horizontal('#fdb913', '#006a44', '#c1272d');
export const FlagLV = horizontal('#981e32', '#981e32', '#fff', '#981e32', '#981e32');
export const FlagNL = horizontal('#ae1c28', '#fff', '#21468b');
export const FlagPL = horizontal('#fff', '#dc143c');
export const FlagRU = horizontal('#fff', '#0039a6', '#d52b1e');
export const FlagTH = horizontal('#a51931', '#f4f5f8', '#2d2a4a', '#2d2a4a', '#f4f5f8', '#a51931');
/** Ukraine; the United Kingdom is `FlagEN`. */
export const FlagUK = horizontal('#0057b8', 'gold');

export const FlagFR = vertical('#002654', '#fff', '#ce1126');
export const FlagIT = vertical('#009246', '#fff', '#ce2b37');
export const FlagRO = vertical('#00319c', '#ffde00', '#de2110');

export const FlagDA = nordic('#c8102e', ['#fff', 68]);
export const FlagFI = nordic('#fff', ['#002f6c', 128]);
export const FlagNO = nordic('#ed2939', ['#fff', 120], ['#002664', 60]);
export const FlagSV = nordic('#005293', ['#fecb00', 96]);

/** Catalonia. */
export const FlagCA = flag(<Stripes count={9} first="#fcdd09" second="#da121a" />);

export const FlagCS = flag(
  <>
    <Bands colors={['#fff', '#d7141a']} />
    <Path d="M0 0L320 240L0 480Z" fill="#11457e" />
  </>,
);

/**
 * Nine stripes are 53.3 high each: the corner square takes five, 266.7, and the arms of its cross
 * are one stripe thick.
 */
export const FlagGR = flag(
  <>
    <Stripes count={9} first="#0d5eaf" second="#fff" />
    <Path d="M0 0H266.7V266.7H0Z" fill="#0d5eaf" />
    <Path d="M133.3 0V267M0 133.3H266.7" stroke="#fff" strokeWidth={53.3} />
  </>,
);

/**
 * The upright crosses come last and cover the middle of the diagonals; red at 96 on white at 160
 * leaves 32 on each side.
 */
export const FlagEN = flag(
  <>
    <Field color="#012169" />
    <Path
      d="M0 0H80L320 180L560 0H640V60L400 240L640 420V480H560L320 300L80 480H0V420L240 240L0 60Z"
      fill="#FFF"
    />
    <Path
      d="M0 0L320 240H267L0 40ZM640 0L320 240V200L587 0ZM640 480L320 240H373L640 440ZM0 480L320 240V280L53 480Z"
      fill="#C8102E"
    />
    <Cross color="#FFF" width={160} />
    <Cross color="#C8102E" width={96} />
  </>,
);
