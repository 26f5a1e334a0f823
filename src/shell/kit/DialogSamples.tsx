/*
 * Draws a section of buttons for dialogs and one for toasts, where a press opens one sample. The
 * samples sit in plain objects: a key is the button's title and its value the press handler, so a
 * new entry needs no change to the drawing. Where a dialog hands back a value, a toast shows what
 * the callback received.
 */
import photo from '@assets/verifyexample_woman.jpg';
import { Asset } from 'expo-asset';
import { WEB_ORIGIN } from '@/core/addresses';
import { openModal } from '@/core/navigation/dialogs';
import { showAlarm, showToast, ToastPosition } from '@/core/toasts';
import { chooseFrom } from '@/ui/dialogs/chooseFrom';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { Choice, Section } from './Section';

/**
 * Takes an unknown so that it can stand directly as the callback of dialogs with different value
 * types; a height of 170 gives "Chosen: 170".
 */
const tell = (value: unknown) => showToast<string>(`Chosen: ${String(value)}`, 'success');

/**
 * Serves both as a sample of its own and as the DELETE_PHOTO option, where it opens from within
 * another dialog.
 */
function confirm() {
  const message = 'The photo will be gone for good.';
  openModal('ConfirmModal', { title: 'Delete photo?', message, onConfirm: () => tell('delete') });
}

const options = [
  { text: 'SET_AS_PROFILE_PHOTO', onPress: () => tell('profile photo') },
  { text: 'DELETE_PHOTO', onPress: confirm, opensDialog: true },
  { text: 'UNDISCLOSED', onPress: () => tell('nothing') },
];
/**
 * Months count from 0 in a Date, so 0 to 11 give January to December. With no day given each falls
 * on the first, and the year never shows.
 */
const months = Array.from({ length: 12 }, (_, month) => new Date(2000, month));
const monthName = (date: Date) => date.toLocaleString('en', { month: 'long' });

const dialogs = {
  Member: () => openModal('MemberSample'),
  Confirmation: confirm,
  Content: () => openModal('ContentModal', { content: <StyledText>Any content at all.</StyledText> }),
  Options: () => openModal('OptionsModal', { title: 'Photo', options, chipEnums: true }),
  'Long list': () => chooseFrom('Month', months, monthName, (month) => tell(monthName(month))),
  Reaction: () =>
    openModal('ReactionModal', { title: 'How are you feeling?', selected: 'HAHA', onReaction: tell }),
  'Web page': () => openModal('WebViewModal', { url: `${WEB_ORIGIN}/app/ghosting` }),
  // The dialog takes an address, not a bundled module, so the asset is turned into its URI first.
  Image: () => openModal('ImageViewModal', { imageUrl: Asset.fromModule(photo).uri }),
  'Unknown upload': () => openModal('ImageViewUploadModal', { uploadId: 'unknown' }),
  Date: () =>
    openModal('PickerDateModal', { title: 'Arrival', onSelect: (date) => tell(date.toDateString()) }),
  Number: () =>
    openModal('PickerNumberModal', {
      title: 'Height',
      value: 170,
      min: 90,
      max: 209,
      suffix: 'cm',
      onSelect: tell,
    }),
  Text: () =>
    openModal('PickerStringModal', { title: 'Motto', value: '', placeholder: 'A few words', onSelect: tell }),
  'Own location': () => openModal('LocationModal'),
  // An empty city also falls through to the country, which ?? would not do.
  Place: () => openModal('PickLocationModal', { onSave: ({ city, country }) => tell(city || country) }),
  Map: () => openModal('MapModal', { latitude: 59.33, longitude: 18.07 }),
  Scanner: () => openModal('QRScanModal', { onBarcodeScanned: tell }),
  Version: () => openModal('VersionUpdateModal'),
};

const toasts = {
  Info: () => showToast<string>('Profile photo updated'),
  Success: () => showToast<string>('You have a match <3', 'success', ToastPosition.TOP),
  Warning: () => showToast<string>('Only a few credits left', 'warning', ToastPosition.CENTER),
  Error: () => showToast<string>('Undefined error occurred.', 'error'),
  Alarm: () => showAlarm('You have been signed out.'),
};

export function DialogSamples() {
  return Object.entries({ Dialogs: dialogs, Toasts: toasts }).map(([heading, openers]) => (
    <Section key={heading} title={heading}>
      <Row rowGap={5}>
        {Object.entries(openers).map(([title, open]) => (
          <Choice key={title} title={title} onPress={open} />
        ))}
      </Row>
    </Section>
  ));
}
