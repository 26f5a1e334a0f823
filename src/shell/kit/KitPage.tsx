/*
 * Builds a page of component samples with the app's providers around a small navigator of its own.
 * The navigator starts on a scrolling screen of sample sections, and the two other screens are
 * reached from the list samples. Because the container holds the shared navigationRef and the
 * providers get the kit's dialogs, plain functions outside the component tree can navigate and
 * open dialogs. The theme and language buttons change the app's own settings and read the current
 * choice back through hooks.
 */
import header from '@assets/myphotos-header.jpg';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { translationConfig } from '@/core/language/translations';
import { useLocale } from '@/core/language/useLocale';
import { loadRestWhenIdle } from '@/core/navigation/onDemand';
import { navigationRef } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { themeChoices } from '@/core/theme/themes';
import { wait } from '@/core/timers';
import { showToast } from '@/core/toasts';
import { Providers } from '@/shell/Providers';
import { useRefresh } from '@/ui/controls/useRefresh';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { Row } from '@/ui/layout/Row';
import { AdSamples } from './AdSamples';
import { ControlSamples } from './ControlSamples';
import { DialogSamples } from './DialogSamples';
import { kitDialogs } from './kitDialogs';
import { CoverScreen, ListSamples, MemberGridScreen } from './ListSamples';
import { PictureSamples } from './PictureSamples';
import { Choice, Section } from './Section';
import { SurfaceSamples } from './SurfaceSamples';
import { VideoSamples } from './VideoSamples';
import { ViewLinks } from './views/ViewLinks';
import { VoteSamples } from './VoteSamples';

/**
 * Made once, outside the component: a navigator created during drawing would be a new component
 * type each time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator();

/**
 * The names MemberGrid and Cover are used as plain strings in ListSamples, so a rename has to
 * happen in both places.
 */
export function KitPage() {
  // An effect may return only a cleanup function or nothing, so void drops the call's result. The
  // empty list runs it once per mount.
  useEffect(() => void loadRestWhenIdle(), []);
  return (
    <Providers dialogs={kitDialogs}>
      <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Samples" component={Samples} />
          <Stack.Screen name="MemberGrid" component={MemberGridScreen} />
          <Stack.Screen name="Cover" component={CoverScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Providers>
  );
}

/**
 * The code is at once the key, the argument to changeLanguage and the value compared with the
 * current language, so a button is marked only on an exact match such as "de".
 */
function Languages() {
  const { lang } = useLocale();
  return (
    <Section title="Languages">
      <Row rowGap={5}>
        {Object.entries({ en: 'English', de: 'Deutsch' }).map(([code, title]) => (
          <Choice
            key={code}
            title={title}
            chosen={code === lang}
            onPress={() => translationConfig.changeLanguage(code)}
          />
        ))}
      </Row>
    </Section>
  );
}

function Samples() {
  // The hook redraws the marks when the theme changes, while the buttons reach the setter through
  // getState, which needs no subscription.
  const chosen = useAuthStore('theme');
  // Stands in for a real reload: the promise handed back settles after one second, once the toast
  // has been asked for.
  const refreshControl = useRefresh(() => wait(1000).then(() => showToast<string>('Refreshed', 'success')));
  return (
    <HeroScreen picture={header} title="The kit" height={160} titleBottom={20}>
      <ScrollView refreshControl={refreshControl}>
        <Col padding={16} rowGap={28}>
          <Section title="Themes">
            <Row rowGap={5}>
              {Object.keys(themeChoices).map((key) => (
                <Choice
                  key={key}
                  title={key}
                  chosen={key === chosen}
                  onPress={() => useAuthStore.getState().setTheme(key)}
                />
              ))}
            </Row>
          </Section>
          <Languages />
          <DialogSamples />
          <ListSamples />
          <SurfaceSamples />
          <ControlSamples />
          <VoteSamples />
          <PictureSamples />
          <VideoSamples />
          <AdSamples />
          <ViewLinks />
        </Col>
      </ScrollView>
    </HeroScreen>
  );
}
