import { useEffect } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { onBack } from '@/device/system/back';
import { guideSteps } from '@/features/auth/onboarding/guideSteps';
import { useCloseOnboarding } from '@/features/auth/onboarding/useCloseOnboarding';
import { LeaveGuide } from '@/features/auth/onboarding/useGuide';
import { screenOf } from '@/navigation/screenRegistry';
import { ModalLeftTitle } from '@/ui/headers/ModalLeftTitle';
import { Stack, StackNavigator } from './Stack';

/** The guide. Only its own buttons leave it: the system's back action does nothing while it is open. */
export function OnboardingStackScreen() {
  const { t } = useLocale();
  const leave = useClose();
  const closeOnboarding = useCloseOnboarding(leave);
  useEffect(() => onBack(() => true), []);

  return (
    <LeaveGuide value={leave}>
      <StackNavigator>
        {Object.entries(guideSteps).map(([name, { title, untranslated }]) => {
          const step = screenOf(name);
          const left = <ModalLeftTitle title={untranslated ? title : t(title)} onClose={closeOnboarding} />;
          return (
            step && (
              <Stack.Screen key={name} name={name} component={step} options={{ headerLeft: () => left }} />
            )
          );
        })}
      </StackNavigator>
    </LeaveGuide>
  );
}
