const levels = { debug: 0, info: 1, warn: 2, error: 3 };
const threshold = levels.error;

/** An error that carries an answer's text is logged without it: half an answer may still hold a token. */
const discreet = (value: unknown) => (value instanceof Error && 'bodyText' in value ? String(value) : value);

const writer =
  (level: keyof typeof levels) =>
  (message: string, ...values: unknown[]) => {
    if (levels[level] >= threshold) console[level](message, ...values.map(discreet));
  };

export const appLogger = {
  debug: writer('debug'),
  info: writer('info'),
  warn: writer('warn'),
  error: writer('error'),
};
