const WIDEST_PHONE = 500;
const COLUMN = 412;

export const appWidth = (windowWidth: number) => (windowWidth > WIDEST_PHONE ? COLUMN : windowWidth);
