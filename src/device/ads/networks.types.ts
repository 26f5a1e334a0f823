import type { ComponentType } from 'react';

export const BANNER_SIZE = { width: 320, height: 50 };

export type AdFailure = { name: string; message: string };

type BannerProps = { unitId: string; onLoad?: () => void; onFail: (failure: AdFailure) => void };
export type ApplovinBannerProps = BannerProps & { width: number; autoRefresh: boolean };
export type AdmobBannerProps = BannerProps & { nonPersonalized: boolean };

export type LoadHandlers = { loaded: () => void; failed: (failure: AdFailure) => void };

/** What the app calls of AppLovin MAX. */
export type Applovin = {
  setHasUserConsent(consent: boolean): void;
  initialize(): Promise<unknown>;
  isInitialized(): Promise<boolean>;
  showMediationDebugger(): void;
  /** Lets a member who has answered the consent form answer anew. Needs the started network. */
  showConsentFlow(): Promise<void>;
  interstitial: {
    /** Replaces the handlers before. */
    setLoadHandlers(handlers: LoadHandlers): void;
    load(unitId: string): void;
    isReady(unitId: string): Promise<boolean>;
    /** Ends when the member closes the ad, and fails when it can't be displayed. */
    show(unitId: string): Promise<void>;
  };
  /** Stays empty for good if it is drawn before the network has started. */
  Banner: ComponentType<ApplovinBannerProps>;
};

export type AdmobFullScreenAd = { load(): void; show(): Promise<void>; removeHandlers(): void };

export type AdReward = { type: string; amount: number };
export type RewardedHandlers = LoadHandlers & { earned: (reward: AdReward) => void };
export type RewardedRequest = {
  nonPersonalized: boolean;
  keywords: string[];
  /** What the network tells our server when it confirms a reward. */
  verification: { userId: string; customData: string };
};

/** What the app calls of AdMob, which also brings the consent form. */
export type Admob = {
  initialize(): Promise<unknown>;
  consent: {
    requestInfoUpdate(): Promise<{ isConsentFormAvailable: boolean; status: string }>;
    /** Ends when the member has answered. */
    showForm(): Promise<unknown>;
    getUserChoices(): Promise<{ storeAndAccessInformationOnDevice?: boolean }>;
  };
  createInterstitial(unitId: string, nonPersonalized: boolean, handlers: LoadHandlers): AdmobFullScreenAd;
  createRewarded(unitId: string, request: RewardedRequest, handlers: RewardedHandlers): AdmobFullScreenAd;
  Banner: ComponentType<AdmobBannerProps>;
};
