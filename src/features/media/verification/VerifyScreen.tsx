import { useApolloClient, useQuery } from '@apollo/client/react';
import picture from '@assets/verify.jpg';
import { ScrollView } from 'react-native';
import CheckBadgeIcon from 'react-native-heroicons/solid/CheckBadgeIcon';
import PhoneIcon from 'react-native-heroicons/solid/PhoneIcon';
import PhotoIcon from 'react-native-heroicons/solid/PhotoIcon';
import PlusCircleIcon from 'react-native-heroicons/solid/PlusCircleIcon';
import { ME } from '@/api/main/me';
import { ME_PHOTO_VERIFICATION } from '@/api/main/uploads';
import type { Me, MePhotoVerificationQuery } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { BORDER_RADIUS, SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { useRefresh } from '@/ui/controls/useRefresh';
import { Pending } from '@/ui/feedback/Pending';
import { type IconComponent, ReadableIcon } from '@/ui/icons/ReadableIcon';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';

declare module '@/core/navigation/routes' {
  interface Routes {
    VerifyScreen: undefined;
  }
}

/** The two ways to prove who one is, and how far each has come. */
export function VerifyScreen() {
  const { t } = useLocale();
  const client = useApolloClient();
  const { me, error: meError } = useMeQuery();
  const { data, error, refetch } = useQuery(ME_PHOTO_VERIFICATION);
  const refreshControl = useRefresh(() => refetch());
  return (
    <HeroScreen title={t('Verification')} picture={picture} titleBottom={25} shaded={false}>
      <ScrollView refreshControl={refreshControl} showsVerticalScrollIndicator={false}>
        <ScreenWrapper height="auto" paddingTop={20} rowGap={SPACING}>
          {me && <PhoneProof me={me} />}
          {data && <PhotoProof record={data.mePhotoVerification} />}
          {!(me && data) && (
            <Pending
              error={error ?? meError}
              onRetry={() => refetchLive(client, [ME, ME_PHOTO_VERIFICATION])}
            />
          )}
        </ScreenWrapper>
      </ScrollView>
    </HeroScreen>
  );
}

function PhoneProof({ me: { verifiedPhone, phoneNumber } }: { me: Me }) {
  const { t } = useLocale();
  const subtitle = verifiedPhone
    ? `${t('Verified number')} ${phoneNumber ?? ''}`
    : t('Verify with your phone number by SMS. Your phone number will never be displayed to other members.');
  return (
    <Proof
      Icon={PhoneIcon}
      title={t('Phone number verification')}
      subtitle={subtitle}
      given={Boolean(verifiedPhone)}
      onPress={() => verifiedPhone || openModal('PhoneVerifyModal')}
    />
  );
}

function PhotoProof({ record }: { record: MePhotoVerificationQuery['mePhotoVerification'] }) {
  const { t } = useLocale();
  const approved = record?.status === 'Approved';
  if (approved && !record.photo) return null;

  const subtitle = approved
    ? t('Your uploaded photo has been verified and approved.')
    : t('Add a photo verification. This photo will never be displayed to other members.');
  return (
    <Proof
      Icon={PhotoIcon}
      title={t('Photo verification')}
      subtitle={subtitle}
      given={approved}
      onPress={() => navigate('PhotoVerifyScreen')}
    />
  );
}

type ProofProps = {
  Icon: IconComponent;
  title: string;
  subtitle: string;
  given: boolean;
  onPress: () => void;
};

function Proof({ Icon, given, ...item }: ProofProps) {
  const { colors } = useTheme();
  const color = given ? colors.green : colors.blue;
  const StateIcon = given ? CheckBadgeIcon : PlusCircleIcon;
  return (
    <PaperTouchItem
      {...item}
      titleWidth={260}
      borderRadius={BORDER_RADIUS}
      icon={<ReadableIcon Icon={Icon} size={28} color={color} />}
      actionIcon={<ReadableIcon Icon={StateIcon} size={28} color={color} />}
    />
  );
}
