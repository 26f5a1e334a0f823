import { member, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { Camera, CameraView } from 'expo-camera';
import { navigate } from '@/core/navigation/routes';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

jest.mock('@/device/media/prepareDecoder', () => ({ prepareDecoder: async () => {} }));
jest.mock('expo-camera', () => ({
  Camera: { requestCameraPermissionsAsync: jest.fn() },
  CameraView: jest.fn(() => null),
}));

const askForCamera: jest.Mock = jest.mocked(Camera.requestCameraPermissionsAsync);
const track = jest.spyOn(productAnalytics, 'track');

const field = () => screen.getByLabelText('Type promotion code here');
const submitButton = () => screen.getByRole('button', { name: 'Submit promo code' });
const toggleScanner = async () => member.click(await screen.findByRole('button', { name: 'Camera' }));

async function open(code: string, granted = true) {
  jest.clearAllMocks();
  askForCamera.mockResolvedValue({ granted });
  await signIn();
  renderApp(`/promo/${code}`);
  await screen.findByText('Submit promo code');
}

async function scan(data: string) {
  await toggleScanner();
  await waitFor(() => expect(CameraView).toHaveBeenCalled());
  const [{ onBarcodeScanned }] = (CameraView as unknown as jest.Mock).mock.lastCall;
  onBarcodeScanned({ data });
  await screen.findByText(/^Promotion codes are not case sensitive/);
}

test('a link only fills the field, also while the screen is open', async () => {
  await open('SUMMER');
  expect(field()).toHaveValue('SUMMER');

  navigate('PromoCodeScreen', { code: 'WELCOME' });
  await waitFor(() => expect(field()).toHaveValue('WELCOME'));
  expect(sent('usePromoCode')).toEqual([]);
});

test.each([
  [100, 'Promo code successfully applied! You received 100 credits.'],
  [0, 'Promo code successfully applied! You received.'],
])('a code worth %i credits is sent once and as typed, and empties the field', async (credits, toast) => {
  for (const promo of standIn.world.promoCodes) promo.credits = credits;
  standIn.control.lag('usePromoCode', 60_000);
  await open('sum');
  await member.type(field(), 'MER {Enter}{Enter}');
  await waitFor(() => expect(sent('usePromoCode')).not.toEqual([]));
  expect(submitButton()).toHaveAttribute('aria-busy', 'true');

  standIn.control.clearFaults();
  await screen.findByText(toast);
  expect(sent('usePromoCode')).toMatchObject([{ service: 'api-store', variables: { code: 'sumMER ' } }]);
  expect(track).toHaveBeenCalledWith('used_promo_code', { code: 'sumMER ' });
  expect(field()).toHaveValue('');
  await waitFor(() => expect(submitButton()).toBeDisabled());
});

test("a refused code shows the server's message, and stays for correction", async () => {
  await open('WINTER');
  await member.click(submitButton());

  await screen.findByText('This promo code has expired.');
  expect(field()).toHaveValue('WINTER');
  expect(track).toHaveBeenCalledWith('failed_promo_code', { code: 'WINTER' });
});

test.each([
  ['talvoren://promo/Welcome', 'Scanned promo code: Welcome', 'Welcome'],
  ['talvoren://promo/', 'Scanned promo code:', ''],
  ['TALVOREN://PROMO/WELCOME', 'Invalid promo code.', 'SUMMER'],
  ['https://talvoren.example/promo/WELCOME', 'Invalid promo code.', 'SUMMER'],
])('scanning %s says "%s"', async (data, toast, code) => {
  await open('SUMMER');
  await scan(data);

  await screen.findByText(toast);
  expect(field()).toHaveValue(code);
  expect(sent('usePromoCode')).toEqual([]);
});

test('the camera is asked for once, and a refusal is explained', async () => {
  await open('SUMMER', false);
  await waitFor(() => expect(askForCamera).toHaveBeenCalled());
  for (let press = 0; press < 3; press++) await toggleScanner();

  await screen.findByText('Permission to access camera not granted.');
  expect(askForCamera).toHaveBeenCalledTimes(1);
});
