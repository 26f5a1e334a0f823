import { isBuilt } from '@/core/unbuilt';
import { screenOf } from './screenRegistry';
import { areaRoutes } from './stacks/areaRoutes';
import { loginRoutes } from './stacks/loginRoutes';
import { rootRoutes } from './stacks/rootRoutes';

test('no screen is still listed as unbuilt, which would keep it from opening', () => {
  const names = [rootRoutes, loginRoutes, ...Object.values(areaRoutes)].flatMap(Object.keys);
  expect(names.filter((name) => isBuilt(name) !== Boolean(screenOf(name)))).toEqual([]);
});
