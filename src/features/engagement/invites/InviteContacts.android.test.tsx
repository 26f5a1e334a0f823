import { press, reachFirstArea, renderApp, signIn } from '@test/android/bed';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Contact, requestPermissionsAsync } from 'expo-contacts';
import * as Mail from 'expo-mail-composer';
import { sendSMSAsync } from 'expo-sms';
import { navigate } from '@/core/navigation/routes';

const addressBook = [
  {
    id: '1',
    fullName: 'Ada',
    emails: [{ address: 'ada@home.example' }, { address: 'ada@work.example' }],
    phones: [{ number: '+49 (30) 12-34' }],
  },
  { id: '2', fullName: 'Ben', emails: [], phones: [{ number: 'ask' }, { number: '555' }] },
  { fullName: 'No id', emails: [{ address: 'no@home.example' }], phones: [{ number: '1' }] },
];

async function open() {
  await signIn();
  renderApp();
  await reachFirstArea();
  navigate('InviteContacts');
}

test("the phone's composers get the first address or number of each listed contact", async () => {
  (Contact.getAllDetails as jest.Mock).mockResolvedValueOnce(addressBook);
  jest.mocked(Mail.isAvailableAsync).mockResolvedValueOnce(false);
  await open();
  await screen.findByText('Ada');
  await press('Select all');
  await press('Invite 1');
  await screen.findByText('Ohh no! It seems e-mail is currently not available on your device.');
  await press('Invite 1');
  const body: unknown = expect.stringMatching(/^<html>Hey/);
  const mail = { bccRecipients: ['ada@home.example'], isHtml: true, body };
  await waitFor(() => expect(Mail.composeAsync).toHaveBeenCalledWith(expect.objectContaining(mail)));

  fireEvent.press(screen.getByText('SMS'));
  await screen.findByText('Ben');
  await press('Select all');
  await press('Invite 2');
  await waitFor(() =>
    expect(sendSMSAsync).toHaveBeenCalledWith(['+49301234'], expect.stringContaining('maya')),
  );
});

test('without the permission the address book stays unread', async () => {
  (requestPermissionsAsync as jest.Mock).mockResolvedValueOnce({ granted: false });
  await open();
  await screen.findByText('Select all');
  await waitFor(() => expect(requestPermissionsAsync).toHaveBeenCalledTimes(1));
  expect(Contact.getAllDetails).not.toHaveBeenCalled();
});
