/*
 * Serves the control page and the HTTP API behind it. A GET reads the state or the table of
 * controls, and a POST to a control's name checks the listed arguments against its fields and runs
 * it on the same world and traffic that the server uses. Wrong arguments and errors thrown by a
 * control are answered with 400, an unknown name with 404.
 */
import { join } from 'node:path';
import { fileIn } from '../http/files';
import { type Call, HttpError, json, notFound, readJson, type Route } from '../http/route';
import { accounts } from '../world/account/accounts';
import { withId } from '../world/lists';
import { memberOf } from '../world/members';
import { controls } from './controls';
import type { ControlRow, Field } from './fields';

/**
 * A Map finds only the names put into it. Looking up 'constructor' in the plain object would find
 * an inherited function.
 */
const rows = new Map(Object.entries<ControlRow>(controls));

/**
 * The bare path /control has no `file`, so it gets index.html.
 */
const pageFile = async ({ request, param }: Call) =>
  (await fileIn(join(__dirname, 'page'), param('file') || 'index.html', request)) ?? notFound();

/** Variables and tokens are left out: they can be credentials. */
const state = ({ world, traffic }: Call) =>
  json({
    now: world.clock.now(),
    appVersion: world.appVersion,
    accounts: Object.values(accounts).map(({ username, email }) => ({ username, email })),
    banned: world.members.filter((member) => member.banned).map((member) => member.username),
    faults: traffic.faults,
    outbox: world.outbox,
    reports: world.reports.map(({ byUserId, contentId, ...report }) => ({
      ...report,
      by: memberOf(world, byUserId).username,
      about: withId(world.members, contentId)?.username ?? contentId,
    })),
    feedback: world.feedback.map(({ byUserId, ...said }) => ({
      ...said,
      by: memberOf(world, byUserId).username,
    })),
    requests: traffic.requests.map(({ service, operationName }) => ({ service, operationName })),
  });

/**
 * Checks one argument by its field and returns it, or undefined for an optional one left out. Only
 * the type and the choices are checked here: -1 or 2.5 passes as a number, so a control that needs
 * a range must check it in its own `run`.
 */
function checked(value: unknown, { label, type, optional, choices }: Field) {
  // The page sends null for an empty input. Turned into undefined, it lets default parameters in
  // `run` take effect.
  if (value == null && optional) return undefined;
  if (typeof value !== type) throw new HttpError(400, `"${label}" must be a ${type}.`);
  if (choices && !choices.includes(String(value))) {
    throw new HttpError(400, `"${label}" must be one of ${choices.join(', ')}.`);
  }
  return value;
}

/** The body is the JSON list of the control's arguments; the answer is `{ result }`. */
async function run(call: Call) {
  const control = rows.get(call.param('name'));
  if (!control) return notFound();
  // A body that reads as null counts as an empty list, which suits controls without fields.
  const sent = (await readJson(call.request)) ?? [];
  if (!Array.isArray(sent)) throw new HttpError(400, 'The body must be a list of arguments.');

  // Walks the fields, not the sent list: surplus arguments are dropped, and a missing one is
  // undefined and refused unless its field is optional.
  const args = control.fields.map((field, index) => checked(sent[index], field));
  try {
    // Awaited inside the `try`, so that a rejected promise is answered with 400 just like a thrown
    // error.
    return json({ result: await control.run(call, ...(args as never[])) });
  } catch (error) {
    throw new HttpError(400, error instanceof Error ? error.message : String(error));
  }
}

export const controlRoutes: Route[] = [
  { method: 'GET', path: '/control/api/state', answer: state },
  { method: 'GET', path: '/control/api/controls', answer: () => json(controls) },
  { method: 'POST', path: '/control/api/:name', answer: run },
  { method: 'GET', path: '/control', answer: pageFile },
  { method: 'GET', path: '/control/:file', answer: pageFile },
];
