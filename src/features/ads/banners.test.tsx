import { memberNamed } from '@server/world/members';
import { member, pass, renderApp, renderView, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { useDialogs } from '@/core/navigation/dialogs';
import { navigationRef } from '@/core/navigation/routes';
import { useUiStore } from '@/core/stores/useUiStore';
import { setAdTrackingConsent } from '@/core/telemetry/useAdConsent';
import { appLogger } from '@/device/log';
import { storeReview } from '@/device/system/storeReview';
import { AppBanner, HouseBanner } from './house/AppBanner';
import { bannerTypes, getRandomBannerType, houseBanners } from './house/houseBanners';
import { AdNetworkBanner } from './slots/AdNetworkBanner';
import { BannerAd } from './slots/BannerAd';

const HOUSE = 'Submit a review!';
const served = (count: number) => waitFor(() => expect(standIn.world.testAds.served).toBe(count));
const adShows = () => screen.queryByText('Test ad')?.closest('[aria-hidden]') === null;

beforeEach(() => signIn());
afterEach(() => jest.restoreAllMocks());

describe('a slot', () => {
  test('holds a house banner while the switch is off, on its own route only', async () => {
    useUiStore.setState({ currentRouteName: 'Menu' });
    renderView(<BannerAd adUnitType="MeetBanner" width={380} visibilityRouteName="Menu" />);
    await screen.findByText(HOUSE);
    useUiStore.setState({ currentRouteName: 'Settings' });
    await waitFor(() => expect(screen.queryByText(HOUSE)).toBeNull());
  });

  test('gets its ad when the network starts later, and tells a failed refresh to the log', async () => {
    standIn.control.setAds('on');
    const onLoad = jest.fn();
    renderView(<BannerAd adUnitType="MeetBanner" width={380} onLoad={onLoad} />);
    await pass(2000);
    await setAdTrackingConsent(true);
    await screen.findByText('Test ad');
    expect(onLoad).toHaveBeenCalledTimes(1);

    standIn.control.failAds('load');
    await pass(30_000);
    const failure = { name: 'AdLoadFailedInfo', message: 'No ad to show' };
    await waitFor(() => expect(appLogger.error).toHaveBeenCalledWith('BannerAd onAdFailedToLoad', failure));
  });

  test("bridges AdMob's late ad with a house banner and a pause", async () => {
    standIn.control.lagAds(60_000);
    renderView(
      <AdNetworkBanner
        adUnitType="MeetBanner"
        adNetworkName="AdMob"
        width={380}
        onAdFailedToLoad={() => {}}
      />,
    );
    await served(1);
    await screen.findByText(HOUSE);
    await pass(58_000);
    await screen.findByText('Test ad');
    expect([screen.queryByText(HOUSE), adShows()]).toEqual([null, false]);
    await pass(5000);
    await waitFor(() => expect(adShows()).toBe(true));
  });
});

describe('the house banner', () => {
  test('gives each kind its share of the draw', () => {
    const slots = bannerTypes.reduce((sum, type) => sum + houseBanners[type].share, 0);
    const drawn = Array.from({ length: slots }, (_, slot) => {
      jest.spyOn(Math, 'random').mockReturnValue((slot + 0.5) / slots);
      return getRandomBannerType();
    });
    expect([...new Set(drawn)]).toEqual(bannerTypes);
    expect(drawn.filter((type) => type === 'boost')).toHaveLength(4);
  });

  test('turns every 30 seconds, but to the review wherever the store can prompt', async () => {
    jest.spyOn(Math, 'random').mockReturnValue(0);
    renderView(<AppBanner />);
    await screen.findByText(HOUSE);
    await pass(30_000);
    await screen.findByText('Boost yourself!');
    jest.spyOn(storeReview, 'canPrompt').mockResolvedValue(true);
    await pass(30_000);
    await screen.findByText(HOUSE);
  });

  test.each(['Boost Profile', /Boost yourself/])('opens one dialog at a press on %s', async (name) => {
    renderView(<HouseBanner type="boost" />);
    await member.click(await screen.findByRole('button', { name }));
    expect(useDialogs.getState().map((dialog) => dialog.name)).toEqual(['BoostModal']);
  });

  test('leads to a running offer once the boost is over, though the record still says boosting', async () => {
    standIn.control.startOffer('maya', 'boost', 3600);
    memberNamed(standIn.world, 'maya').boostExpiresDate = new Date(Date.now() + 20_000);
    renderApp();
    await screen.findByText(HOUSE);
    await screen.findAllByText(/Maya/);
    const draw = jest.spyOn(Math, 'random').mockReturnValue(0);
    await pass(30_000);
    const tile = await screen.findByText('Boost yourself!');
    // The navigation draws its keys too.
    draw.mockRestore();
    await member.click(tile);
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('BoostOfferScreen'));
  });

  test('says so when no rating is possible', async () => {
    renderView(<HouseBanner type="rating" />);
    await member.click(await screen.findByText('Please give a good rating! Press here.'));
    await screen.findByText('Store review is not available at the moment.');
  });
});
