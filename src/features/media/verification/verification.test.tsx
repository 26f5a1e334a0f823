import { HOUR } from '@server/world/clock';
import { member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { picker, willPick } from '@test/picks';
import { screen, waitFor } from '@testing-library/react';
import { isModalOpen } from '@/core/navigation/dialogs';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

jest.mock('@/device/media/mediaPicker');
jest.mock('@/device/telemetry/productAnalytics');

const { control, world } = standIn;
const tap = async (text: string) => member.click(await screen.findByText(text));

async function openHub() {
  await signIn();
  renderApp();
  await tap('Verify Your Profile');
}

describe('the phone number', () => {
  async function typeNumber(typed: string) {
    await openHub();
    await tap('Phone number verification');
    await member.type(await screen.findByLabelText('Phone number'), typed);
  }

  async function pasteCode() {
    const message = world.outbox.at(-1);
    await member.click(await screen.findByLabelText('SMS code'));
    await member.paste(message?.text);
  }

  test('may be typed before its country is chosen, and is confirmed by the pasted code', async () => {
    await typeNumber('0151 23456789');
    await press('Send');
    await screen.findByText('You must enter a valid phone number.');
    expect(sent('addPhoneNumber')).toEqual([]);

    await press('Country: Sweden +46');
    await member.type(await screen.findByLabelText('Search'), 'germ');
    await press('Germany +49');
    await press('Send');
    await screen.findByText('We sent you a verification code via SMS.');
    expect(world.outbox.at(-1)?.to).toBe('+4915123456789');

    await pass(2000);
    await member.type(await screen.findByLabelText('SMS code'), '12');
    expect(screen.queryByText('Verify code')).toBeNull();
    await pasteCode();
    await tap('Verify code');
    await screen.findByText('Phone number verified by SMS code!');
    await tap('Verified number +4915123456789');
    expect([isModalOpen('PhoneVerifyModal'), isModalOpen('SMSCodeModal')]).toEqual([false, false]);
  });

  test('a refused number and a refused code are told, and stay in their fields', async () => {
    control.fail('addPhoneNumber', 'Not now.', 1);
    await typeNumber('0701234567');
    await press('Send');
    await screen.findByText('Not now.');
    await press('Send');
    await screen.findByText('We sent you a verification code via SMS.');

    await tap('I have an SMS code already');
    await pass(2000);
    world.clock.move(HOUR);
    await pasteCode();
    await tap('Verify code');
    await screen.findByText('This code has expired. Please ask for a new one.');
    await member.type(screen.getByLabelText('SMS code'), '{Backspace}');
    await screen.findByText('Enter the 6 digit code SMS code.');
  });
});

describe('the selfie', () => {
  beforeEach(() => willPick('Me.PNG'));

  async function openSelfie(answer: 'Confirm' | 'Cancel') {
    await openHub();
    await tap('Photo verification');
    await member.click(await screen.findByLabelText('Confirm correct photo'));
    await press(answer);
    await waitFor(() => expect(screen.queryByText('Example:')).toBeNull());
  }

  test('is not taken until its rules are confirmed', async () => {
    await openSelfie('Cancel');
    await tap('Take a selfie');
    await screen.findByText(/^You must confirm that you are holding a paper/);
    expect(picker.takePhoto).not.toHaveBeenCalled();
  });

  test('can be taken again after a failed post and after a rejection', async () => {
    control.answerUploads(500, 'The storage is full.', 1);
    await openSelfie('Confirm');
    await tap('Take a selfie');
    await screen.findByText('The storage is full.');
    await tap('Take a selfie');
    await screen.findByText('Pending verification');
    expect(screen.queryByText('Take a selfie')).toBeNull();
    expect(screen.queryByText('Confirm correct photo')).toBeNull();
    const events = jest.mocked(productAnalytics.track).mock.calls;
    expect(events.filter(([name]) => name === 'photo_verification_uploaded')).toHaveLength(1);

    control.reviewSelfie('maya', 'rejected');
    await pass(10_000);
    await screen.findByText('Take a selfie');
    await tap('Upload a new selfie');
    await screen.findByText('Pending verification');

    control.reviewSelfie('maya', 'approved');
    await pass(10_000);
    await screen.findByText('Approved');
    await screen.findByText('Your uploaded photo has been verified and approved.');
  });

  test('is seen to be pending when only the answer to its post was lost', async () => {
    control.loseAnswer('storage');
    await openSelfie('Confirm');
    await tap('Take a selfie');
    await screen.findByText('Pending verification');
  });

  test('is not offered while its state could not be loaded', async () => {
    control.fail('mePhotoVerification', 'Not now.', 1);
    await openHub();
    await screen.findByText('Not now.');
    expect(screen.queryByText('Photo verification')).toBeNull();
    await tap('Retry');
    await screen.findByText('Photo verification');
  });
});
