const passwordRules = {
  min: (password: string) => password.length >= 10,
  max: (password: string) => password.length <= 100,
  uppercase: (password: string) => /[A-Z]/.test(password),
  lowercase: (password: string) => /[a-z]/.test(password),
  digits: (password: string) => /\d/.test(password),
  spaces: (password: string) => !/\s/.test(password),
};

/** The names of the rules that a password breaks. */
export const validatePassword = (password: string) =>
  Object.entries(passwordRules)
    .filter(([, holds]) => !holds(password))
    .map(([name]) => name);

export const isEmailAddress = (text: string) => /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,}$/i.test(text);
