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

export const mediaPicker: MediaPicker = {
  permit: async (permission) => (await permissions[permission]()).granted,

  takePhoto: () =>
    launchCameraAsync({
      mediaTypes: 'images',
      allowsEditing: false,
      aspect: PHOTO_ASPECT,
      quality: CAMERA_QUALITY,
    }).then(firstAsset),

  recordVideo: () =>
    launchCameraAsync({ mediaTypes: 'videos', allowsEditing: false, cameraType: CameraType.front }).then(
      firstAsset,
    ),

  chooseImage: () =>
    launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsEditing: true,
      aspect: PHOTO_ASPECT,
      quality: LIBRARY_QUALITY,
    }).then(firstAsset),

  chooseVideo: () =>
    launchImageLibraryAsync({
      mediaTypes: 'videos',
      allowsEditing: true,
      videoQuality: UIImagePickerControllerQualityType.Low,
    }).then(firstAsset),
};
