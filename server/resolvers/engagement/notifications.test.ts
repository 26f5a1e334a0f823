import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import { FETCH_BADGES, ME_PUSH, UPDATE_PUSH_TOKENS } from '../../../src/api/main/me';
import {
  NOTIFICATIONS,
  READ_ALL_NOTIFICATIONS,
  READ_NOTIFICATION,
  VIEW_ALL_NOTIFICATIONS,
} from '../../../src/api/main/notifications';
import { onRelayed } from '../../outside/pushRelay';
import { serverForTests } from '../../testKit';

const server = serverForTests();

const listOf = async (username: string) => (await server.as(username).ask(NOTIFICATIONS)).notifications;

async function deviceOf(t: TestContext, username: string, expoPushToken: string) {
  const client = server.as(username);
  await client.ask(UPDATE_PUSH_TOKENS, { expoPushToken, deviceToken: `native ${expoPushToken}` });
  const heard: string[] = [];
  t.after(onRelayed(expoPushToken, ({ body }) => heard.push(body)));
  return { client, heard };
}

test('members mark only their own notifications', async () => {
  const jonas = server.as('jonas');
  const marksOfMaya = async () =>
    (await listOf('maya')).nodes.map(({ _id, read, viewed }) => ({ _id, read, viewed }));
  const before = await marksOfMaya();
  const notificationId = before.find(({ read }) => !read)?._id ?? '';
  await assert.rejects(jonas.ask(READ_NOTIFICATION, { notificationId }), /not found/);

  await jonas.ask(VIEW_ALL_NOTIFICATIONS);
  assert.equal((await jonas.ask(FETCH_BADGES)).fetchBadges.unreadNotifications, 0);
  assert.ok((await listOf('jonas')).nodes.some(({ read }) => !read));
  await jonas.ask(READ_ALL_NOTIFICATIONS);
  assert.ok((await listOf('jonas')).nodes.every(({ read }) => read));
  assert.deepEqual(await marksOfMaya(), before);
});

test("a notification is pushed to each of its member's devices that has tokens", async (t) => {
  const [phone, tablet] = [await deviceOf(t, 'maya', 'phone'), await deviceOf(t, 'maya', 'tablet')];
  const stranger = await deviceOf(t, 'jonas', 'stranger');
  server.control.notify('maya', 'News', 'First');
  await tablet.client.ask(UPDATE_PUSH_TOKENS, { expoPushToken: null, deviceToken: null });
  server.control.notify('maya', 'News', 'Second');

  assert.deepEqual([phone.heard, tablet.heard, stranger.heard], [['First', 'Second'], ['First'], []]);
  assert.equal((await phone.client.ask(ME_PUSH)).mePush.expoPushToken, 'phone');
});

test('a device that changes hands gets no pushes of a session that was left behind', async (t) => {
  await deviceOf(t, 'maya', 'shared');
  const { heard } = await deviceOf(t, 'jonas', 'shared');
  server.control.notify('maya', 'News', 'For Maya');
  server.control.notify('jonas', 'News', 'For Jonas');
  assert.deepEqual(heard, ['For Jonas']);
});
