import { useApolloClient, useQuery } from '@apollo/client/react';
import { VALIDATE_SIGNUP_PHOTOS } from '@/api/auth';
import { ME_PHOTOS } from '@/api/main/uploads';
import { isRefusal } from '@/core/client/failures';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useTheme } from '@/core/theme/useTheme';
import { showError } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { PhotoGrid } from '@/features/media/photos/PhotoGrid';
import { useRefresh } from '@/ui/controls/useRefresh';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { useWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';
import { SignupStep } from './frame/SignupProgressBar';
import { StepFrame } from './frame/StepFrame';
import { type StepProps, useSignupStep } from './frame/useSignupStep';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupPhotosScreen: StepProps;
  }
}

/** The step's margins and the two gaps in a line of three tiles. */
const BESIDE_TILES = 44;

function useLeavePhotos(userId: string) {
  const { t } = useLocale();
  const client = useApolloClient();
  const { goTo } = useSignupStep(userId);
  const [attempt, validating] = useOneAtATime();

  function showNextStep(event: string) {
    const lacksCredentials = useAuthStore.getState().signupProcessType === 'join';
    goTo(lacksCredentials ? 'SignupAuthScreen' : 'SignupBasicScreen', event);
  }

  function confirmSkip() {
    openModal('ConfirmModal', {
      title: t('Proceed without photo?'),
      message: t(
        'You have not selected a photo. Without a photo you will not be visible to other members and you cannot get matches. Are you sure you want to proceed without a photo?',
      ),
      confirmButtonText: t('Skip photo'),
      onConfirm: () => showNextStep('signup_photos_skip'),
    });
  }

  const validate = () =>
    client.query({ query: VALIDATE_SIGNUP_PHOTOS, variables: { userId }, fetchPolicy: 'no-cache' }).then(
      () => showNextStep('signup_photos_completed'),
      (error) => (isRefusal(error) ? confirmSkip() : showError(error)),
    );

  return {
    loading: validating,
    onPress: () => attempt(validate),
    // The answer on its way would move on beneath the question, or ask it a second time.
    skip: () => validating || confirmSkip(),
  };
}

export function SignupPhotosScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const width = useWidth();
  const { record } = useSignupStep(userId);
  const waysOn = useLeavePhotos(userId);
  const { data, error, refetch } = useQuery(ME_PHOTOS, { fetchPolicy: 'network-only' });
  const refreshControl = useRefresh(() => refetch());
  const photos = data?.mePhotos;

  function handleAddPhoto() {
    record('signup_photo_add');
    openModal('PhotoModal', { type: 'public' });
  }

  return (
    <StepFrame
      progress={{ step: SignupStep.Photos }}
      heading={t('Now lets put a face to the name!')}
      question={t('Upload your profile photos')}
      ignoresBack
      refreshControl={refreshControl}
      // Without the list nothing is known to be missing: the server decides.
      bar={{ ...waysOn, enabled: photos?.length !== 0 }}
    >
      {error && !data ? (
        <ErrorAlert error={error} onRetry={() => refetch()} />
      ) : (
        <PhotoGrid
          photos={photos}
          size={Math.floor((width - BESIDE_TILES) / 3)}
          fillTo={(photos?.length ?? 0) < 3 ? 2 : 5}
          onAdd={handleAddPhoto}
          onDeleted={() => record('signup_delete_photo')}
        />
      )}
      <StyledText weight={600} color={colors.pink}>
        {t('We recommend that you add more photos to increase your chances of getting matches.')}
      </StyledText>
      <StyledText weight={600} color={colors.pinkContrast}>
        {t('Your profile will not be visible to other members until your photos are approved.')}
      </StyledText>
    </StepFrame>
  );
}
