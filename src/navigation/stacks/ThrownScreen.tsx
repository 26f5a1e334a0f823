import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { toggleDrawer } from '@/core/navigation/useDrawer';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { Col } from '@/ui/layout/Col';

/** Stands in for a screen that threw. It brings its own way out, since not every screen has a header. */
export function ThrownScreen({ children }: { children: ReactNode }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const navigation = useNavigation();
  const close = useClose();
  const first = navigation.getState()?.index === 0;
  const inDrawer = navigation.getParent()?.getState().type === 'drawer';

  return (
    <Col flex={1} alignItems="center" justifyContent="center">
      {children}
      {first && inDrawer ? (
        <Button title={t('Open navigation')} borderColor={colors.gray} onPress={toggleDrawer} />
      ) : (
        navigation.canGoBack() && <Button title={t('Close')} borderColor={colors.gray} onPress={close} />
      )}
    </Col>
  );
}
