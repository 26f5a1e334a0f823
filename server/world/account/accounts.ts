/** The password of the ready accounts. The environment variable STAND_IN_PASSWORD replaces it. */
const password = process.env.STAND_IN_PASSWORD || 'Talvoren12';

const account = (username: string, firstName: string, lastName: string) => ({
  username,
  firstName,
  lastName,
  email: `${username}@talvoren.example`,
  password,
});

/** Who can sign in to a fresh world. Maya and Jonas have matched and share a chat. */
export const accounts = {
  maya: account('maya', 'Maya', 'Lindgren'),
  jonas: account('jonas', 'Jonas', 'Weber'),
  moderator: account('morgan', 'Morgan', 'Adler'),
  withoutLocation: account('nora', 'Nora', 'Falk'),
};

/** The default of the app's setting of this name. */
export const SUPPORT_MEMBER_ID = 'f00000000000000000000001';

/** What the Google consent page offers. The known account is Maya's. */
export const googleAccounts = {
  known: accounts.maya.email,
  unknown: 'newcomer@talvoren.example',
  failing: 'refused@talvoren.example',
};

export type ReadyAccount = (typeof accounts)[keyof typeof accounts];
