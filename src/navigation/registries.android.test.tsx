import { CommonActions } from '@react-navigation/native';
import { reach, renderApp, signIn, standIn } from '@test/android/bed';
import { screen, waitFor } from '@testing-library/react-native';
import { type Dialogs, useDialogs } from '@/core/navigation/dialogs';
import { navigationRef, type RouteName } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { wait } from '@/core/timers';
import { toMediaData } from '@/features/media/mediaData';
import { StyledText } from '@/ui/text/StyledText';
import { dialogRegistry } from './dialogRegistry';
import { screenOf } from './screenRegistry';
import { areaRoutes } from './stacks/areaRoutes';
import { loginRoutes } from './stacks/loginRoutes';
import { rootRoutes } from './stacks/rootRoutes';

const uri = 'file:///cache/photo.jpg';
const ignore = () => {};

const dialogSamples: { [Name in keyof Dialogs]?: Dialogs[Name] } = {
  AcceptTermsModal: { accept: ignore },
  CameraModal: { Viewfinder: () => null, onKeep: ignore },
  ConfirmModal: { title: 'Delete', message: 'Really?', onConfirm: ignore },
  ContentModal: { content: <StyledText>Hello</StyledText> },
  CropModal: { picture: { uri, width: 600, height: 800 }, onCrop: ignore },
  ImageViewModal: { imageUrl: uri },
  ImageViewUploadModal: { uploadId: standIn.world.photos[0]?.uploadId ?? '' },
  MapModal: { latitude: 52.5, longitude: 13.4 },
  OptionsModal: { title: 'Choose', options: [{ text: 'One', onPress: ignore }] },
  PhotoModal: { type: 'public' },
  PickerDateModal: { title: 'Date', onSelect: ignore },
  PickerNumberModal: { title: 'Height', value: 170, min: 140, max: 220, onSelect: ignore },
  PickerStringModal: { title: 'Name', value: '', onSelect: ignore },
  QRScanModal: { onBarcodeScanned: ignore },
  ReactionModal: { onReaction: ignore },
  WebViewModal: { url: 'https://talvoren.example' },
};

/** Each screen takes what it knows. */
const screenSample = {
  userId: standIn.world.members[0]?._id,
  url: 'https://talvoren.example',
  type: 'public',
  mediaData: toMediaData({ uri, fileName: 'photo.jpg', fileSize: 1000, mediaType: 'image' }),
};

/** A browser shows a text anywhere; on a phone one outside `<Text>` is an error. */
const strayTexts = () =>
  screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string' && String(type) !== 'Text')
    .flatMap((view) => [view.props.children].flat(Infinity))
    .filter((child) => typeof child === 'number' || (child && typeof child === 'string'));

/** What needs a size is drawn only once the platform has told it one. */
function layOut() {
  const nativeEvent = { layout: { x: 0, y: 0, width: 350, height: 400 } };
  for (const { props } of screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string')) {
    props.onLayout?.({ nativeEvent, persist: ignore });
  }
}

/** Lets the view's code and its first answers arrive. Whatever it throws or warns of fails the test. */
async function expectDrawn(view: unknown) {
  await waitFor(() =>
    expect(screen.UNSAFE_root.find(({ type }) => type === view).children).not.toHaveLength(0),
  );
  layOut();
  await wait(100);
  expect(strayTexts()).toEqual([]);
}

const built = (...tables: object[]) => tables.flatMap(Object.keys).filter(screenOf) as RouteName[];

describe.each([
  { stack: 'login', first: 'Login', names: built(loginRoutes) },
  { stack: 'signed-in', first: 'Menu', names: built(rootRoutes, areaRoutes.menu) },
] as const)('the $stack stack', ({ first, names }) => {
  test.each(names)('draws %s', async (name) => {
    await signIn();
    if (first === 'Login') useAuthStore.getState().setAuthenticated(false);
    renderApp();
    await reach(first);
    navigationRef.dispatch(CommonActions.navigate(name, screenSample));
    await expectDrawn(screenOf(name));
  });
});

test.each(Object.keys(dialogRegistry) as (keyof Dialogs)[])('draws %s', async (name) => {
  await signIn();
  renderApp();
  await reach('Menu');
  useDialogs.setState([{ id: 1, name, params: dialogSamples[name], leaving: false }], true);
  await expectDrawn(dialogRegistry[name]?.view);
});
