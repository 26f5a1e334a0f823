export const hasAppleSignIn = () => false;

export const promptApple = async (): Promise<string | null> => null;
