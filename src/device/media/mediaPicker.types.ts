import type { ComponentType } from 'react';

export type Permission = 'camera' | 'library' | 'libraryWrite';

export type PickedFile = { uri: string; fileName?: string | null };

export type PickedPicture = { uri: string; width: number; height: number };

/** A part of a picture, in shares of its width and height. */
export type Area = { x: number; y: number; width: number; height: number };

/** Width to height. */
export const PHOTO_ASPECT: [number, number] = [3, 4];
export const CAMERA_QUALITY = 0.5;
export const LIBRARY_QUALITY = 0.8;

/** What the app lends to a platform that has no screens of its own for cropping and for the camera. */
export type PickerAids = {
  /** Nothing when the member gives up. */
  crop(picture: PickedPicture): Promise<Area | undefined>;
  /**
   * Whether the member keeps the picture at which the viewfinder was frozen. With `onRecord` it is a video
   * camera: whether the member keeps what was recorded since then.
   */
  aim(Viewfinder: ComponentType<{ frozen: boolean }>, onRecord?: () => void): Promise<boolean>;
  /** A file of more bytes is not worth opening. */
  maxSize: number;
};

/** A pick gives nothing when it is cancelled, and fails when its screen can't be opened. */
export type MediaPicker = {
  /** Asks the member only for what is not granted yet. */
  permit(permission: Permission): Promise<boolean>;
  takePhoto(aids: PickerAids): Promise<PickedFile | undefined>;
  /** An MP4 with sound, from the front camera. */
  recordVideo(aids: PickerAids): Promise<PickedFile | undefined>;
  chooseImage(aids: PickerAids): Promise<PickedFile | undefined>;
  chooseVideo(): Promise<PickedFile | undefined>;
};
