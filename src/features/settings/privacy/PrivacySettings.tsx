import { useLocale } from '@/core/language/useLocale';
import { useReviewStore } from '@/core/stores/useReviewStore';
import { useTheme } from '@/core/theme/useTheme';
import { type AccountSetting, accountSwitch } from '@/features/settings/account/accountSettings';
import { AccountSwitchRow } from '@/features/settings/account/AccountSwitchRow';
import { WithSettings } from '@/features/settings/account/WithSettings';
import type { TextKey } from '@/model/translate';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { SettingCard } from '@/ui/surfaces/SettingCard';
import { StyledText } from '@/ui/text/StyledText';
import { NewMessageSwitches } from './NewMessageSwitches';
import { PersonalizedAdsCard } from './PersonalizedAdsCard';

declare module '@/core/navigation/routes' {
  interface Routes {
    PrivacySettings: undefined;
  }
}

type AccountCard = {
  title: TextKey;
  explanation: TextKey;
  warning?: TextKey;
  setting: AccountSetting<boolean>;
};

const accountCards: AccountCard[] = [
  {
    title: 'Show online status',
    explanation:
      'Show your online status to other members. If you turn this off, you cannot see other members online status.',
    setting: accountSwitch('showOnlineStatus'),
  },
  {
    title: 'Incognito Mode',
    explanation:
      'With incognito mode you will not show up in searches, matching, nearby people, and you will leave no trace when visiting profiles.',
    setting: accountSwitch('incognito'),
  },
  {
    title: 'Hide Location',
    explanation:
      'Hide your location from other members. If you turn this on, you will not show up in nearby people and you will not get any Snap Flirts sent to you.',
    warning:
      'Note: turning this on will give you less visibility in the app and will make it harder to find matches.',
    setting: accountSwitch('hideLocation'),
  },
  {
    title: 'Allow group invites',
    explanation:
      'Allow receiving group invites from other members. If you turn this off, you cannot receive group invites.',
    setting: accountSwitch('allowGroupInvites'),
  },
  {
    title: 'Allow friend requests',
    explanation: 'Allow receiving friend requests from other members that are not a match with you.',
    setting: accountSwitch('allowFriendRequests'),
  },
  {
    title: 'Blind date invites',
    explanation: 'Allow receiving invites to play the blind date game.',
    setting: accountSwitch('allowBlindDateInvites'),
  },
];

export function PrivacySettings() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <ScrollScreen>
      <WithSettings>
        <PersonalizedAdsCard />
        {accountCards.map(({ title, explanation, warning, setting }) => (
          <SettingCard key={title} heading={t(title)} explanation={t(explanation)}>
            {warning && <StyledText color={colors.pinkContrast}>{t(warning)}</StyledText>}
            <AccountSwitchRow label={t(title)} setting={setting} />
          </SettingCard>
        ))}
        <SettingCard
          heading={t('New messages')}
          explanation={t('Select who can send you new messages in chats.')}
        >
          <NewMessageSwitches />
        </SettingCard>
        <ReviewsCard />
      </WithSettings>
    </ScrollScreen>
  );
}

function switchReviews(on: boolean) {
  const { setReviewsOn, setLastCheckDate } = useReviewStore.getState();
  setReviewsOn(on);
  if (on) setLastCheckDate(null);
}

function ReviewsCard() {
  const { t } = useLocale();
  const reviewsOn = useReviewStore('reviewsOn');
  return (
    <SettingCard
      heading={t('Reviews requests')}
      explanation={t(
        'Occasionally we will ask you to make a review for the Talvoren app. You can disable this here.',
      )}
    >
      <SwitchRow label={t('Reviews requests')} value={reviewsOn} onChange={switchReviews} />
    </SettingCard>
  );
}
