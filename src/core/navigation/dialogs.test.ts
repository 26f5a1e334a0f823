import { closeAllModals, closeModal, isModalOpen, leaveDialogs, openModal, useDialogs } from './dialogs';

jest.useFakeTimers();
afterEach(() => useDialogs.setState([], true));

const pass = (time: number) => jest.advanceTimersByTimeAsync(time);
const drawn = () => useDialogs.getState().map(({ name }) => name);
const openImage = () => openModal('ImageViewModal', { imageUrl: '' });
const openPage = () => openModal('WebViewModal', { url: '' });

test('a name can be open twice, and closes from the top, also beneath another dialog', async () => {
  openImage();
  openImage();
  openPage();
  const [first] = useDialogs.getState();
  closeModal('ImageViewModal');
  closeModal('ConfirmModal');
  await pass(400);
  expect(drawn()).toEqual(['ImageViewModal', 'WebViewModal']);
  expect(useDialogs.getState()[0]).toBe(first);
});

test('overlapping closings each run their follow-up once, in order, when their animation has ended', async () => {
  const ran: string[] = [];
  openImage();
  openPage();
  closeModal(undefined, () => ran.push('one'));
  await pass(100);
  closeAllModals(() => ran.push('all'));
  closeAllModals(() => ran.push('all again'));
  expect(isModalOpen('ImageViewModal')).toBe(false);

  await pass(299);
  expect(ran).toEqual([]);
  await pass(1);
  expect(ran).toEqual(['one']);
  await pass(1000);
  expect(ran).toEqual(['one', 'all', 'all again']);
  expect(drawn()).toEqual([]);
});

test('a dialog that opens during a closing stays', async () => {
  openImage();
  closeAllModals();
  await pass(300);
  openPage();
  await pass(1000);
  expect(drawn()).toEqual(['WebViewModal']);
});

test('with nothing open a follow-up runs at once, or after its own delay', async () => {
  const then = jest.fn();
  closeAllModals(then);
  leaveDialogs(then, 200);
  expect(then).toHaveBeenCalledTimes(1);
  await pass(200);
  expect(then).toHaveBeenCalledTimes(2);
});
