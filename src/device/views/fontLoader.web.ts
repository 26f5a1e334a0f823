import { NativeModule, registerWebModule } from 'expo';

const RETRY_DELAY = 2000;

/**
 * Takes the place of Expo's own, for which a font is there as soon as it has been asked for: on a slow line the
 * icons would be boxes until it comes.
 */
class FontLoader extends NativeModule {
  /** Expo itself remembers the fonts that have come. */
  isLoaded = () => false;

  async loadAsync(family: string, { uri }: { uri: string }): Promise<void> {
    try {
      document.fonts.add(await new FontFace(family, `url("${uri}")`).load());
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
      return this.loadAsync(family, { uri });
    }
  }
}

export function registerFontLoader() {
  registerWebModule(FontLoader, 'ExpoFontLoader');
}
