/** Colours in the order of their stops. */
export type Gradient = readonly [string, string, ...string[]];

/**
 * Types the stops as a tuple of two or more. A bare array literal would be inferred as `string[]`,
 * which doesn't fit `Gradient`.
 */
const gradient = (...stops: Gradient) => stops;

/**
 * The shape of every theme is inferred from this object, so a key added here must be supplied by
 * the others too. Without `as const` the colours widen to `string`, which lets other themes set
 * their own. `Ground` compares some of these values as plain text, so '#FFF' and '#ffffff' count
 * as different there.
 */
export const lightStyledTheme = {
  name: 'light',
  /** Whether screens and headers are near black, whatever the theme's name. */
  onDarkGround: false,
  screenBg: '#f0f2f5',
  paperBg: '#FFF',
  modalBg: '#f0f2f5',
  bg1: '#FFF',
  headerBg: '#FFF',
  headerTint: '#000',
  textColor: '#000',
  textInput: { bg: '#f5f5f5', fg: '#000', placeholderColor: '#66676B' },
  colors: {
    primary: '#E0357D',
    pink: '#f711b9',
    pinkContrast: '#B1004D',
    purple: '#a834bb',
    darkPurple: '#eae0f1',
    darkPurpleText: '#a219eb',
    blue: '#3472CF',
    green: '#2E871D',
    yellow: '#B89500',
    orange: '#F2B42C',
    red: '#CD5146',
    error: '#CD5146',
    gray: '#95a2b2',
    white: '#FFF',
    dark: '#21252e',
    gradientPrimary: gradient('#ff465d', '#f711b9'),
    gradientSecondary: gradient('#fd016e', '#F2B42C'),
    gradientGold: gradient('#eaba32', '#fdde8e'),
    gradientLogo: gradient('#20fcfe', '#f89e03', '#f90660', '#ff80e6'),
  },
  appearChipBg: '#FDEDF3',
  appearChipFg: '#E0357D',
  chipBgGray: '#f0f2f5',
  sliderInactiveBg: '#FFF',
  receivedMessageBg: '#e5e6eb',
  sentMessageBg: '#357ffb',
  headerIcon: '#000',
  headerIconCircle: '#e2e2e2',
  tabBarIcon: '#95a2b2',
  tabBarIconFocused: '#000',
  map: { sea: '#bcdcee', land: '#f7f5ec', border: '#a9b4bd', town: '#39424e', country: '#8d7f9b' },
};

/**
 * `Readonly` covers the top level only. Nested objects such as `map` are shared between themes, so
 * a write into one would show in the others.
 */
export type StyledTheme = Readonly<typeof lightStyledTheme>;

type Colors = StyledTheme['colors'];

/** Of a plain colour, not of a gradient. */
export type ColorName = { [Name in keyof Colors]: Colors[Name] extends string ? Name : never }[keyof Colors];

/**
 * The light colours are spread first, so whatever isn't replaced, such as `pink`, `orange`, `dark`
 * and the gradients, follows a change in the light theme.
 */
export const darkStyledTheme: StyledTheme = {
  name: 'dark',
  onDarkGround: true,
  screenBg: '#000000',
  paperBg: '#0c141d',
  modalBg: '#050608',
  bg1: '#242526',
  headerBg: '#000000',
  headerTint: '#FFF',
  textColor: '#FFF',
  textInput: { bg: '#f5f5f5', fg: '#FFF', placeholderColor: '#a4a5a8' },
  colors: {
    ...lightStyledTheme.colors,
    primary: '#f711b9',
    pinkContrast: '#FFA9CE',
    darkPurple: '#200030',
    darkPurpleText: '#D181FF',
    blue: '#8892b6',
    green: '#25E000',
    yellow: '#F5E13A',
    red: '#E5543D',
    error: '#E5543D',
    gray: '#646e7a',
    white: '#EFEFEF',
  },
  appearChipBg: '#BC6D9C',
  appearChipFg: '#FFF',
  chipBgGray: '#403f3f',
  sliderInactiveBg: '#242526',
  receivedMessageBg: '#242526',
  sentMessageBg: '#357ffb',
  headerIcon: '#FFF',
  headerIconCircle: '#28292b',
  tabBarIcon: '#646e7a',
  tabBarIconFocused: '#fff',
  map: { sea: '#0e2236', land: '#2b3442', border: '#5b687b', town: '#e3e8ef', country: '#9c93b5' },
};

/**
 * Built on the dark colours, even for the tinted themes with a light ground: `white` is '#EFEFEF'
 * in all six, and `blue` is '#8892b6' unless a theme replaces it.
 */
const tintedColors: StyledTheme['colors'] = {
  ...darkStyledTheme.colors,
  primary: '#cc0884',
  pink: '#cc0884',
  purple: '#9c09db',
  darkPurpleText: '#ba52f5',
  green: '#42b72a',
  gray: '#787A7D',
  gradientPrimary: gradient('#a834bb', '#fd016e'),
};

/** What the six tinted themes take from the colour of their text. */
const writtenIn = (textColor: string) => ({
  textColor,
  textInput: { ...darkStyledTheme.textInput, fg: textColor },
  appearChipFg: '#ffffff',
  chipBgGray: '#403f3f',
  headerIcon: textColor,
  tabBarIcon: tintedColors.gray,
  tabBarIconFocused: textColor,
});

/**
 * Shared by the yellow, pink and green themes, which have dark text. It has no `screenBg`, so each
 * of them must bring its own; the `StyledTheme` annotation makes the compiler report a missing
 * one.
 */
const bright = {
  ...writtenIn('#222831'),
  onDarkGround: false,
  headerTint: '#222831',
  map: lightStyledTheme.map,
};
/**
 * The inherited yellow, '#F5E13A', is made for dark grounds and would hardly show on these light
 * ones.
 */
const brightColors = { ...tintedColors, yellow: '#8A6D00' };
/**
 * Shared by the blue, red and purple themes, which have light text and the same near-black screen.
 * They spread it first, so a key of their own would win over it.
 */
const deep = {
  ...writtenIn('#EFEFEF'),
  onDarkGround: true,
  headerTint: '#ffffff',
  screenBg: '#18191A',
  map: darkStyledTheme.map,
};

/**
 * `bright` comes first so that the keys below can replace its values. `primary` isn't replaced
 * here and stays the tinted '#cc0884'.
 */
export const yellowStyledTheme: StyledTheme = {
  ...bright,
  name: 'yellow',
  screenBg: '#f7dc6f',
  paperBg: '#f2ca4a',
  modalBg: '#f7dc6f',
  bg1: '#f2ca4a',
  headerBg: '#f2ca4a',
  colors: { ...brightColors, blue: '#3472CF' },
  appearChipBg: '#f5d76e',
  sliderInactiveBg: '#f2ca4a',
  receivedMessageBg: '#f2ca4a',
  sentMessageBg: '#fdbc3d',
  headerIconCircle: '#fbeaa6',
};

export const pinkStyledTheme: StyledTheme = {
  ...bright,
  name: 'pink',
  screenBg: '#f48fb1',
  paperBg: '#f3d9e3',
  modalBg: '#f48fb1',
  bg1: '#f3d9ed',
  headerBg: '#f0cee8',
  colors: { ...brightColors, blue: '#0f3573' },
  appearChipBg: '#f8a5c2',
  sliderInactiveBg: '#f3d9e3',
  receivedMessageBg: '#f3d9e3',
  sentMessageBg: '#f06292',
  headerIconCircle: '#fcedf5',
};

/**
 * Unlike the other two bright themes it replaces `primary` too, with the same green as its sent
 * messages.
 */
export const greenStyledTheme: StyledTheme = {
  ...bright,
  name: 'green',
  screenBg: '#66bb6a',
  paperBg: '#a5d6a7',
  modalBg: '#66bb6a',
  bg1: '#a5d6a7',
  headerBg: '#a5d6a7',
  colors: { ...brightColors, primary: '#4caf50', blue: '#3a477a' },
  appearChipBg: '#81c784',
  sliderInactiveBg: '#a5d6a7',
  receivedMessageBg: '#a5d6a7',
  sentMessageBg: '#4caf50',
  headerIconCircle: '#d3ecd4',
};

/**
 * The name differs from the key in `themeChoices`, which is `blue`. Look a theme up by its key,
 * not by this name; the red theme differs in the same way.
 */
export const blueStyledTheme: StyledTheme = {
  ...deep,
  name: 'darkBlue',
  paperBg: '#1C2C4E',
  modalBg: '#0F1C3F',
  bg1: '#1C2C4E',
  headerBg: '#0c1529',
  colors: { ...tintedColors, primary: '#1976D2' },
  appearChipBg: '#2196F3',
  sliderInactiveBg: '#1C2C4E',
  receivedMessageBg: '#1C2C4E',
  sentMessageBg: '#1976D2',
  headerIconCircle: '#2a3d66',
};

export const redStyledTheme: StyledTheme = {
  ...deep,
  name: 'darkRed',
  paperBg: '#1a0303',
  modalBg: '#3C1C1C',
  bg1: '#330101',
  headerBg: '#1c0101',
  colors: { ...tintedColors, primary: '#C62828' },
  appearChipBg: '#D32F2F',
  sliderInactiveBg: '#512F2F',
  receivedMessageBg: '#512F2F',
  sentMessageBg: '#C62828',
  headerIconCircle: '#512F2F',
};

/**
 * Nothing in the name tells that this theme is dark, so code that needs to know must read
 * `onDarkGround`, which comes from `deep`.
 */
export const purpleStyledTheme: StyledTheme = {
  ...deep,
  name: 'purple',
  paperBg: '#3b1761',
  modalBg: '#311B92',
  bg1: '#3b1761',
  headerBg: '#1b1238',
  colors: { ...tintedColors, primary: '#993ccf' },
  appearChipBg: '#8E24AA',
  sliderInactiveBg: '#4527A0',
  receivedMessageBg: '#4527A0',
  sentMessageBg: '#6A1B9A',
  headerIconCircle: '#4d2a7a',
};

/** By the key that `useAuthStore` keeps. */
export const themeChoices = {
  light: lightStyledTheme,
  dark: darkStyledTheme,
  yellow: yellowStyledTheme,
  pink: pinkStyledTheme,
  green: greenStyledTheme,
  blue: blueStyledTheme,
  red: redStyledTheme,
  purple: purpleStyledTheme,
};
/**
 * `useAuthStore` keeps its theme as a plain `string`, so a stored value need not be one of these
 * keys.
 */
export type ThemeKey = keyof typeof themeChoices;

/**
 * The map holds only the object's own entries, so a text such as 'constructor' finds nothing,
 * where indexing the object would find an inherited member. 'blue' gives the theme named
 * 'darkBlue', while 'darkBlue' is no key and gives the light theme. The map is new at each call
 * but the themes in it are not, so the same key returns the same object and doesn't by itself
 * redraw the readers of the theme context.
 */
export const themeFor = (key: string) => new Map(Object.entries(themeChoices)).get(key) ?? lightStyledTheme;
