/**
 * Draws the control page: one form for each control and lists of what the server holds. The forms
 * are built once from the table that the server sends, so a new control needs no code here.
 * Submitting one posts its values as a JSON list and then redraws the state, which is also fetched
 * every second. `shown` remembers the last content of each list, so only changed lists are drawn
 * again.
 */
const ask = async (path) => (await fetch(`/control/api/${path}`)).json();

/**
 * The properties are assigned to the node, not set as attributes, which is why a function can be
 * given as `onsubmit`. Children that are undefined or empty are left out.
 */
function element(tag, properties, ...children) {
  const node = Object.assign(document.createElement(tag), properties);
  node.append(...children.filter(Boolean));
  return node;
}

function inputFor({ type, optional, example = '', choices }) {
  if (choices) return element('select', {}, ...choices.map((choice) => new Option(choice)));
  return element('input', {
    type: type === 'number' ? 'number' : 'text',
    required: !optional,
    value: example,
  });
}

/**
 * Takes the input element itself: `type` and `value` are its DOM properties. A select has the type
 * 'select-one', so its value stays a string.
 */
function valueOf({ type, value }) {
  // Without this an empty number field would be sent as 0, since Number('') is 0, and "until
  // cleared" would turn into a count.
  if (value === '') return null;
  return type === 'number' ? Number(value) : value;
}

const asText = (result) => (typeof result === 'object' ? JSON.stringify(result) : result);

function formFor([name, { title, hint, fields }]) {
  const inputs = fields.map(inputFor);
  const output = element('output');

  // Named after the DOM property, so that the shorthand below attaches it to the form.
  async function onsubmit(event) {
    event.preventDefault();
    const body = JSON.stringify(inputs.map(valueOf));
    const answer = await fetch(`/control/api/${name}`, { method: 'POST', body });
    output.className = answer.ok ? '' : 'failed';
    // A control without a result shows 'Done.', and a refused one the text of the server's error.
    output.value = answer.ok ? asText((await answer.json()).result ?? 'Done.') : await answer.text();
    await showState();
  }

  return element(
    'form',
    { onsubmit, ariaLabel: title },
    element('h2', {}, title),
    element('p', {}, hint),
    ...fields.map(({ label }, index) => element('label', {}, label, inputs[index])),
    element('footer', {}, element('button', {}, 'Apply'), output),
  );
}

const row = (title, detail, ...more) => element('li', {}, title, element('small', {}, detail), ...more);

/**
 * Each key is at once a field of the state, the id of the list element on the page and the name
 * under which `shown` keeps its content.
 */
const rowsOf = {
  outbox: ({ to, subject, code, text, link }) =>
    row(
      `${to}: ${subject ?? code ?? 'text message'}`,
      text,
      link && element('a', { href: link, target: '_blank' }, link),
    ),
  // A lag of 3000 ms without a count reads "lag · 3000 · until cleared"; with `times` at 2 it ends
  // in "2 left".
  faults: ({ operation, kind, times, ...detail }) =>
    row(operation, [kind, ...Object.values(detail), times ? `${times} left` : 'until cleared'].join(' · ')),
  reports: ({ by, type, about, problem, message }) => row(`${by} on ${type} ${about}: ${problem}`, message),
  feedback: ({ by, subject, message }) => row(`${by}: ${subject}`, message),
  accounts: ({ username, email }) => row(username, email),
  banned: (username) => row(username),
  requests: ({ service, operationName }) => row(operationName, service),
};

const shown = {};

async function showState() {
  const state = await ask('state');
  const time = new Date(state.now).toLocaleString();
  document.getElementById('summary').textContent =
    `Server time ${time} · newest app version ${state.appVersion}`;

  // Both lists arrive oldest first and are shown newest first, the requests cut to the last eight.
  const lists = { ...state, outbox: state.outbox.toReversed(), requests: state.requests.slice(-8).reverse() };
  for (const [name, rowOf] of Object.entries(rowsOf)) {
    // Drawing an unchanged list again would drop a code that is just being selected.
    const content = JSON.stringify(lists[name]);
    if (shown[name] !== content) document.getElementById(name).replaceChildren(...lists[name].map(rowOf));
    shown[name] = content;
  }
}

document.getElementById('controls').append(...Object.entries(await ask('controls')).map(formFor));
await showState();
setInterval(showState, 1000);
