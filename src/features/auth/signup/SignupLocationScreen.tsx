import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import type { Place } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { track } from '@/core/telemetry/useAmplitude';
import { useTheme } from '@/core/theme/useTheme';
import { PlaceSearch } from '@/features/profile/location/PlaceSearch';
import { usePlacePicker } from '@/features/profile/location/usePlacePicker';
import { hasAllNames, locationOf, placeLine } from '@/model/member/place';
import { ReanimatedButton } from '@/ui/controls/Button';
import { Spinner } from '@/ui/feedback/Spinner';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { useIsLow } from '@/ui/layout/windowSize';
import { WorldMap } from '@/ui/map/WorldMap';
import { StyledText } from '@/ui/text/StyledText';
import { SignupStep } from './frame/SignupProgressBar';
import { StepFrame } from './frame/StepFrame';
import { StepLink } from './frame/StepLink';
import { useSaveAnswer } from './frame/useSaveAnswer';
import { type StepProps, useSignupStep } from './frame/useSignupStep';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupLocationScreen: StepProps;
  }
}

export function SignupLocationScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const { goTo } = useSignupStep(userId);
  const [save, saving] = useSaveAnswer(userId, 'SignupPhotosScreen');
  const [searchShown, setSearchShown] = useState(true);
  const picker = usePlacePicker((event) => {
    if (event !== 'find_location_with_geocode_error') track(event, {});
  });
  const { place } = picker;
  const mapHeight = useIsLow() ? 120 : 200;

  function pickResult(result: Place) {
    picker.pickResult(result);
    setSearchShown(false);
  }

  async function findLocation() {
    if (await picker.findLocation()) setSearchShown(false);
  }

  function searchAgain() {
    picker.clear();
    setSearchShown(true);
  }

  return (
    <StepFrame
      progress={{ step: SignupStep.Location }}
      heading={t('Where is your location?')}
      question={t('This information will help us match you with the right people.')}
      ignoresBack
      bar={{
        enabled: hasAllNames(place),
        loading: saving,
        onPress: () => place && save({ location: locationOf(place) }, 'signup_location_completed'),
        back: () => goTo('SignupInterestedInScreen'),
      }}
    >
      {/* Above the button, which the search's results reach on a low screen. */}
      <Col padding={0} rowGap={20} alignItems="stretch" zIndex={1}>
        {searchShown ? (
          <PlaceSearch keepTextOnSelect onChange={pickResult} />
        ) : (
          <ChosenLine text={placeLine({ ...place, county: '' })} onChange={searchAgain} />
        )}
        <WorldMap height={mapHeight} centre={picker.centre} onPress={picker.pickPoint} />
      </Col>
      {picker.locating ? <Locating /> : <LocateButton onPress={findLocation} />}
    </StepFrame>
  );
}

function ChosenLine({ text, onChange }: { text: string; onChange: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row wrap="nowrap" colGap={10} style={styles.line}>
      <StyledText role="status" size={20} weight={900} color={colors.pinkContrast} style={styles.yielding}>
        {text}
      </StyledText>
      <StepLink color={colors.blue} onPress={onChange}>
        {t('Change')}
      </StepLink>
    </Row>
  );
}

function LocateButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  return (
    <Col alignItems="stretch" padding={20} paddingTop={0} paddingBottom={30}>
      <ReanimatedButton
        kind="primary"
        entering={ZoomIn}
        exiting={ZoomOut}
        title={t('Use my current location')}
        onPress={onPress}
      />
    </Col>
  );
}

function Locating() {
  const { t } = useLocale();
  return (
    <Animated.View entering={ZoomIn} exiting={ZoomOut} style={styles.centred}>
      <Spinner />
      <StyledText size={18} weight={600}>
        {t('Fetching device location...')}
      </StyledText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // As high as the search field, so that the map stays where it is.
  line: { minHeight: 44 },
  yielding: { flexShrink: 1 },
  centred: { alignItems: 'center' },
});
