import { screenOf } from './screenRegistry';
import { areaRoutes } from './stacks/areaRoutes';
import { loginRoutes } from './stacks/loginRoutes';
import { rootRoutes } from './stacks/rootRoutes';

test('every route of a stack has its screen', () => {
  const names = [rootRoutes, loginRoutes, ...Object.values(areaRoutes)].flatMap(Object.keys);
  expect(names.filter((name) => !screenOf(name))).toEqual([]);
});
