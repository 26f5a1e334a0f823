import { memberNamed } from '@server/world/members';
import { press, renderApp, renderView, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { INVITE_LINK_PREFIX } from '@/core/addresses';
import { inEnglish } from '@/model/translate';
import { CopyableLink } from './CopyableLink';
import { invitationMail } from './invitations';

afterEach(() => jest.restoreAllMocks());

test("the browser's contacts are invited by a link, in the order of choosing", async () => {
  const follow = jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {});
  const lastLink = () => decodeURIComponent(`${follow.mock.contexts.at(-1)}`);
  memberNamed(standIn.world, 'maya').invitedMemberCount = 4;
  await signIn();
  renderApp();
  await press('Free');
  await press('Invite Friends');
  await screen.findByText('Approved invites: 4');
  await press('Invite Contacts');

  const [first = '', second = ''] = (await screen.findAllByText(/@home/)).map(
    (line) => line.textContent ?? '',
  );
  await press(second);
  await press(first);
  await press('Invite 2');
  await waitFor(() =>
    expect(lastLink()).toContain(`mailto:?bcc=${second},${first}&subject=Join me in the app Talvoren&`),
  );
  expect(lastLink()).toContain('My invite code is: \r\n\r\nmaya\r\n\r\n');
  expect(lastLink()).not.toContain('<');

  await press('SMS');
  expect(screen.queryByText(/^Invite \d/)).toBeNull();
  await press('Select all');
  await press(/^Invite \d{3}$/);
  await waitFor(() => expect(lastLink()).toMatch(/^sms:\+?\d+(,\+?\d+)+\?body=Hey/));
  expect(lastLink()).toContain(`here:\n${INVITE_LINK_PREFIX}maya\n\nHope`);
  await press('Select none');
  expect(screen.queryByText(/^Invite \d/)).toBeNull();
});

test('a username can add no markup to the mail and nothing to its link', () => {
  const { html } = invitationMail("o'<b>&x=1", inEnglish);
  const mail = new DOMParser().parseFromString(html, 'text/html');
  const link = mail.querySelectorAll('a')[1];
  expect(mail.querySelector('span')?.textContent).toBe("o'<b>&x=1");
  expect([link?.getAttribute('href'), link?.textContent]).toEqual(
    Array(2).fill(`${INVITE_LINK_PREFIX}o'%3Cb%3E%26x%3D1`),
  );
});

test('the link is told as copied only when it was', async () => {
  const write = jest.spyOn(navigator.clipboard, 'writeText').mockRejectedValueOnce(new Error('Denied'));
  renderView(<CopyableLink memberId="42" />);
  await press(`${INVITE_LINK_PREFIX}42`);
  await screen.findByText('Could not copy the invite link.');
  await press(`${INVITE_LINK_PREFIX}42`);
  await screen.findByText('Copied invite link to clipboard.');
  expect(write).toHaveBeenLastCalledWith(`${INVITE_LINK_PREFIX}42`);
});
