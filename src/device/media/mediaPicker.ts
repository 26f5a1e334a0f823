import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  getMediaLibraryPermissionsAsync,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
  UIImagePickerControllerQualityType,
} from 'expo-image-picker';
import { CAMERA_QUALITY, LIBRARY_QUALITY, type MediaPicker, PHOTO_ASPECT } from './mediaPicker.types';

const WRITE_ONLY = true;

const permissions = {
  camera: () => requestCameraPermissionsAsync(),
  library: () => requestMediaLibraryPermissionsAsync(),
  async libraryWrite() {
    const held = await getMediaLibraryPermissionsAsync(WRITE_ONLY);
    return held.granted ? held : requestMediaLibraryPermissionsAsync(WRITE_ONLY);
  },
};

const firstAsset = ({ assets }: ImagePickerResult) => assets?.[0];

/** The picker copies every tag of a photo into its file, also the place where it was taken. This draws it anew. */
async function withoutTags(result: ImagePickerResult, compress: number) {
  const asset = firstAsset(result);
  if (!asset) return undefined;
  const format = asset.uri.endsWith('.png') ? SaveFormat.PNG : SaveFormat.JPEG;
  const original = ImageManipulator.manipulate(asset.uri);
  const picture = await original.renderAsync();
  const { uri } = await picture.saveAsync({ compress, format });
  // Else both stay in memory until the next tidying.
  original.release();
  picture.release();
  return { uri, fileName: asset.fileName };
}

export const mediaPicker: MediaPicker = {
  permit: async (permission) => (await permissions[permission]()).granted,

  async takePhoto() {
    const taken = await launchCameraAsync({
      mediaTypes: 'images',
      allowsEditing: false,
      aspect: PHOTO_ASPECT,
      quality: 1,
    });
    return withoutTags(taken, CAMERA_QUALITY);
  },

  recordVideo: () =>
    launchCameraAsync({ mediaTypes: 'videos', allowsEditing: false, cameraType: CameraType.front }).then(
      firstAsset,
    ),

  async chooseImage() {
    const chosen = await launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsEditing: true,
      aspect: PHOTO_ASPECT,
      quality: 1,
    });
    return withoutTags(chosen, LIBRARY_QUALITY);
  },

  chooseVideo: () =>
    launchImageLibraryAsync({
      mediaTypes: 'videos',
      allowsEditing: true,
      videoQuality: UIImagePickerControllerQualityType.Low,
    }).then(firstAsset),
};
