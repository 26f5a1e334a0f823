/** Shared code is copied to its users while all the copies together are smaller than this: a request costs more. */
const CHEAP_COPIES = 8000;

/** A module and all that it imports statically, short of what is `loaded` already. */
function reach(modules, start, loaded = new Set()) {
  const found = new Set(loaded.has(start) ? [] : [start]);
  for (const id of found) {
    for (const next of modules.get(id).imports) if (!loaded.has(next)) found.add(next);
  }
  return found;
}

/**
 * Divides a bundle so that each `import()` loads what it needs and no more: modules that the same targets
 * need make one chunk. What the views of `together` need makes one too, unless a view of `apart` needs it as
 * well: each file of a start costs it more than its bytes.
 * @param {Map<any, { size: number, imports: any[], importsOnDemand: any[] }>} modules by their ids
 * @param {any[]} entries
 * @param {{ together?: any[], apart?: any[] }} [starts]
 */
function planChunks(modules, entries, { together = [], apart = [] } = {}) {
  const first = new Set(entries.flatMap((entry) => [...reach(modules, entry)]));
  const targets = new Set([...modules.values()].flatMap(({ importsOnDemand }) => importsOnDemand));

  const usersOf = new Map();
  for (const target of targets) {
    for (const id of reach(modules, target, first)) usersOf.set(id, [...(usersOf.get(id) ?? []), target]);
  }

  const groups = new Map();
  function groupOf(users) {
    if (!groups.has(users.join())) groups.set(users.join(), { users, ids: [] });
    return groups.get(users.join());
  }
  const reachOf = (views) => new Set(views.flatMap((view) => [...reach(modules, view, first)]));
  const [joined, kept] = [reachOf(together), reachOf(apart)];
  const isJoined = (id) => joined.has(id) && !kept.has(id);
  const usersOfJoined = [...new Set([...usersOf].flatMap(([id, users]) => (isJoined(id) ? users : [])))];
  for (const [id, users] of usersOf) groupOf(isJoined(id) ? usersOfJoined : users).ids.push(id);

  for (const [key, { users, ids }] of groups) {
    const size = ids.reduce((sum, id) => sum + modules.get(id).size, 0);
    if (users.length === 1 || size * (users.length - 1) >= CHEAP_COPIES) continue;
    for (const user of users) groupOf([user]).ids.push(...ids);
    groups.delete(key);
  }

  return { onDemand: new Set(usersOf.keys()), chunks: [...groups.values()] };
}

module.exports = { planChunks };
