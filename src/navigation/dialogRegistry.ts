import type { Dialogs } from '@/core/navigation/dialogs';
import { onDemand } from '@/core/navigation/onDemand';
import type { DialogRow } from '@/ui/dialogs/DialogStack';

type Registry = {
  [Name in keyof Dialogs]: DialogRow<Dialogs[Name] extends undefined ? object : NonNullable<Dialogs[Name]>>;
};

export const dialogRegistry: Registry = {
  AiPhotoCoachModal: {
    view: onDemand(async () => (await import('@/features/media/coach/AiPhotoCoachModal')).AiPhotoCoachModal),
  },
  CameraModal: {
    view: onDemand(async () => (await import('@/features/media/pickers/CameraModal')).CameraModal),
  },
  CropModal: { view: onDemand(async () => (await import('@/features/media/pickers/CropModal')).CropModal) },
  PhotoModal: { view: onDemand(async () => (await import('@/features/media/photos/PhotoModal')).PhotoModal) },
  ConfirmModal: { view: onDemand(async () => (await import('@/ui/dialogs/ConfirmModal')).ConfirmModal) },
  OptionsModal: { view: onDemand(async () => (await import('@/ui/dialogs/OptionsModal')).OptionsModal) },
  AcceptTermsModal: {
    view: onDemand(async () => (await import('@/features/auth/login/AcceptTermsModal')).AcceptTermsModal),
  },
  PolicyModal: {
    view: onDemand(async () => (await import('@/features/auth/login/PolicyModal')).PolicyModal),
  },
  LoginModal: { view: onDemand(async () => (await import('@/features/auth/login/LoginModal')).LoginModal) },
  ForgotPasswordModal: {
    view: onDemand(
      async () => (await import('@/features/auth/login/ForgotPasswordModal')).ForgotPasswordModal,
    ),
  },
  PickerLangModal: {
    view: onDemand(async () => (await import('@/features/languages/PickerLangModal')).PickerLangModal),
  },
  ContentModal: { view: onDemand(async () => (await import('@/ui/dialogs/ContentModal')).ContentModal) },
  ThemeModal: { view: onDemand(async () => (await import('@/features/settings/ThemeModal')).ThemeModal) },
  ReactionModal: { view: onDemand(async () => (await import('@/ui/dialogs/ReactionModal')).ReactionModal) },
  WebViewModal: { view: onDemand(async () => (await import('@/ui/dialogs/WebViewModal')).WebViewModal) },
  ImageViewModal: {
    view: onDemand(async () => (await import('@/ui/dialogs/viewers/ImageViewModal')).ImageViewModal),
  },
  ImageViewUploadModal: {
    view: onDemand(
      async () => (await import('@/ui/dialogs/viewers/ImageViewUploadModal')).ImageViewUploadModal,
    ),
  },
  PickerDateModal: {
    view: onDemand(async () => (await import('@/ui/dialogs/pickers/PickerDateModal')).PickerDateModal),
  },
  PickerNumberModal: {
    view: onDemand(async () => (await import('@/ui/dialogs/pickers/PickerNumberModal')).PickerNumberModal),
  },
  PickerStringModal: {
    view: onDemand(async () => (await import('@/ui/dialogs/pickers/PickerStringModal')).PickerStringModal),
  },
  LocationModal: {
    view: onDemand(async () => (await import('@/features/profile/location/LocationModal')).LocationModal),
  },
  PickLocationModal: {
    view: onDemand(
      async () => (await import('@/features/profile/location/PickLocationModal')).PickLocationModal,
    ),
  },
  MapModal: { view: onDemand(async () => (await import('@/features/profile/location/MapModal')).MapModal) },
  QRScanModal: { view: onDemand(async () => (await import('@/ui/dialogs/pickers/QRScanModal')).QRScanModal) },
  VersionUpdateModal: {
    view: onDemand(async () => (await import('@/ui/dialogs/version/VersionUpdateModal')).VersionUpdateModal),
  },
};
