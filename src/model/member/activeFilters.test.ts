import type { PeopleFilter } from '@/api/types';
import { activeFilters } from './activeFilters';

const neutral = {
  distance: 500,
  minAge: 18,
  maxAge: 65,
  minLength: 90,
  maxLength: 209,
  minWeight: 30,
  maxWeight: 100,
  genders: [],
};

test.each<[Partial<PeopleFilter>, number]>([
  [{}, 0],
  [{ distance: 505 }, 0],
  [{ distance: 0 }, 1],
  [{ distance: null, minAge: null, maxAge: 0, maxLength: null }, 0],
  [{ maxAge: 64 }, 1],
  [{ minAge: 19, maxAge: 64, minLength: 91, maxWeight: 99 }, 3],
  [{ genders: ['MAN', 'WOMAN'], languages: ['DUTCH'] }, 2],
  [{ etnicity: ['ASIAN'], religion: ['Jain'], zodiac: ['Leo'] }, 3],
])('%j counts %d', (change, count) => {
  expect(activeFilters({ ...neutral, ...change })).toBe(count);
});
