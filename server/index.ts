/*
 * Starts the server with options drawn from the environment, then prints where it listens and
 * which usernames are ready to sign in.
 */
import { startStandIn } from './standIn';
import { accounts } from './world/account/accounts';

const { PORT, HOST, SITE } = process.env;

const options = {
  port: Number(PORT || 4100),
  host: HOST || undefined,
  site: SITE,
  samplesReact: true,
  useAds: true,
};

void startStandIn(options).then(({ url }) => {
  const usernames = Object.values(accounts).map(({ username }) => username);
  console.log(`Stand-in server: ${url}`);
  console.log(`Control page:    ${url}/control`);
  console.log(`Ready accounts:  ${usernames.join(', ')}`);
});
