const levels = { debug: 0, info: 1, warn: 2, error: 3 };
const threshold = levels.error;

const writer =
  (level: keyof typeof levels) =>
  (message: string, ...values: unknown[]) => {
    if (levels[level] >= threshold) console[level](message, ...values);
  };

export const appLogger = {
  debug: writer('debug'),
  info: writer('info'),
  warn: writer('warn'),
  error: writer('error'),
};
