import { getLocationString, getMeName, getNameForUser, getShortName, getUsernameAndName } from './names';

const birthDate = new Date(new Date().getFullYear() - 27, 0, 1).toISOString();
const profile = { firstName: 'Maria', lastName: 'Lopez', birthDate };

test.each([
  [{ username: 'maria88', profile }, 'Maria Lopez, 27'],
  [{ profile: { firstName: '', lastName: 'Lopez' } }, 'Lopez'],
  [{ username: 'maria88', profile: null }, 'maria88'],
  [{ profile: { birthDate } }, '!username, 27'],
  [{ admin: true, username: 'maria88', profile }, 'maria88'],
  [{ admin: true, profile }, 'Admin'],
  [null, ''],
])('%j is named %j', (user, name) => {
  expect(getNameForUser(user)).toBe(name);
});

test('the own name can hide the age', () => {
  expect(getMeName(profile, 'maria88', true)).toBe('Maria Lopez');
  expect(getMeName({ birthDate }, 'maria88', false)).toBe('maria88, 27');
});

test.each([
  [{ profile: { firstName: 'Alessandra' } }, undefined, 'Alessandra'],
  [{ profile: { firstName: 'Maximiliane' } }, 0, 'Maximilia...'],
  [{ username: 'the_longest_username' }, 14, 'the_longest_u...'],
])('%j within %s is %j', (user, max, name) => {
  expect(getShortName(user, max)).toBe(name);
});

test('the username stands in brackets before the first name', () => {
  expect(getUsernameAndName({ username: 'maria88', profile })).toBe('[maria88] Maria');
  expect(getUsernameAndName({ username: 'maria88' })).toBe('[maria88]');
});

test.each([
  [{ city: 'Lyon', county: 'Rhone', country: 'France' }, 'Lyon, Rhone, France'],
  [{ city: 'Lyon', county: '', country: 'France' }, 'Lyon, France'],
  [{ country: 'France' }, 'France'],
  [null, ''],
])('%j reads %j', (location, line) => {
  expect(getLocationString({ profile: { location } })).toBe(line);
});
