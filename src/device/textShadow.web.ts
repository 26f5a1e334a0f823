export const textShadow = (color: string) => ({ textShadow: `1px 1px 0 ${color}` });
