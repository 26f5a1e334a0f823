import { useEffect, useState } from 'react';
import { WEB_ORIGIN } from '@/core/addresses';
import { useLocale } from '@/core/language/useLocale';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { WatchedPage } from '@/device/signIn/WatchedPage';
import { Button } from '@/ui/controls/Button';
import { Col } from '@/ui/layout/Col';
import { useWindowHeight } from '@/ui/layout/windowSize';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { instagram, type Provider, spotify, tiktok } from './providers';
import { useAuthorization } from './useAuthorization';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    SpotifyAuthModal: undefined;
    TiktokAuthModal: undefined;
    InstagramAuthModal: undefined;
  }
}

export const SpotifyAuthModal = () => <AuthModal provider={spotify} />;
export const TiktokAuthModal = () => <AuthModal provider={tiktok} />;
export const InstagramAuthModal = () => <AuthModal provider={instagram} />;

function AuthModal({ provider }: { provider: Provider }) {
  const { t } = useLocale();
  const { url, onAddress } = useAuthorization(provider);
  const height = provider.card.height(useWindowHeight());
  const [forgetful] = useState(() => !useAuthStore.getState().pagesKnowMember);
  useEffect(() => useAuthStore.getState().setPagesKnowMember(true), []);
  return (
    <WatchedPage
      url={url}
      title={t(provider.title)}
      forgetful={forgetful}
      redirectOrigin={WEB_ORIGIN}
      onAddress={onAddress}
      frame={(page) => (
        <PaperModal padding={provider.card.padding} height={height}>
          {page}
        </PaperModal>
      )}
      renderApart={(window) => <WindowNotice provider={provider} {...window} />}
    />
  );
}

type NoticeProps = { provider: Provider; isOpen: boolean; reopen: () => void };

function WindowNotice({ provider: { title, Icon }, isOpen, reopen }: NoticeProps) {
  const { t } = useLocale();
  return (
    <PaperModal>
      <Col alignItems="center" rowGap={16}>
        <Icon size={56} />
        <DialogTitle>{t(title)}</DialogTitle>
        <StyledText align="center" aria-live="polite">
          {isOpen
            ? t('Sign in and grant access in the window that has opened.')
            : t('The sign-in window was blocked or closed.')}
        </StyledText>
        <Button kind="primary" title={t('Open the window again')} onPress={reopen} />
      </Col>
    </PaperModal>
  );
}
