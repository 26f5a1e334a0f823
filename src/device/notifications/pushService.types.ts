/** The two addresses on which pushes reach this device: the relay's and the system's own. */
export type PushTokens = { expoPushToken: string | null; deviceToken: string | null };

/** In a browser the server at `standInOrigin` plays the relay. */
export type PushService = {
  /** No push reaches an emulator, nor a browser without notifications or without a relay. */
  isPhysicalDevice(standInOrigin: string): Promise<boolean>;
  prepareChannel(): Promise<void>;
  hasPermission(): Promise<boolean>;
  /** Shows the system's prompt, and gives its answer. */
  askPermission(): Promise<boolean>;
  fetchTokens(standInOrigin: string): Promise<PushTokens>;
};
