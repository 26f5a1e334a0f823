import { useQuery } from '@apollo/client/react';
import { View } from 'react-native';
import ArrowRightStartOnRectangleIcon from 'react-native-heroicons/outline/ArrowRightStartOnRectangleIcon';
import DevicePhoneMobileIcon from 'react-native-heroicons/outline/DevicePhoneMobileIcon';
import DeviceTabletIcon from 'react-native-heroicons/outline/DeviceTabletIcon';
import { DEVICES, REMOVE_AUTH_FOR_DEVICE_TOKEN } from '@/api/auth';
import type { Device } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useTheme } from '@/core/theme/useTheme';
import { tooltipDateFormatted } from '@/model/dates';
import { Touchable } from '@/ui/controls/Touchable';
import { Pending } from '@/ui/feedback/Pending';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { useWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { SettingsNote } from './SettingsNote';

declare module '@/core/navigation/routes' {
  interface Routes {
    AuthDevices: undefined;
  }
}

const GAP = 15;
/** The margins on both sides, and the gap. */
const BESIDE_CARDS = 65;
const ICON_SIZE = 32;

export function AuthDevices() {
  const { t } = useLocale();
  const { data, error, refetch } = useQuery(DEVICES, { fetchPolicy: 'network-only' });
  const width = Math.floor((useWidth() - BESIDE_CARDS) / 2);
  return (
    <ScrollScreen>
      <SettingsNote>{t('These are the devices you have logged in with.')}</SettingsNote>
      {data ? (
        <Row
          width={2 * width + GAP + 1}
          colGap={GAP}
          rowGap={GAP}
          alignItems="stretch"
          style={{ alignSelf: 'center' }}
        >
          {data.devices.map((device, place) => (
            <DeviceCard key={device.deviceToken || place} device={device} width={width} />
          ))}
        </Row>
      ) : (
        <Pending error={error} onRetry={() => refetch()} />
      )}
    </ScrollScreen>
  );
}

function DeviceCard({ device, width }: { device: Device; width: number }) {
  const { t } = useLocale();
  const { appPlatform, ip, loginType, updatedDate, deviceToken } = device;
  const ownToken = useAuthStore('deviceToken');
  // Two missing tokens are not the same device.
  const inHand = !!deviceToken && deviceToken === ownToken;
  const facts = [
    ['OS', appPlatform],
    ['IP', ip],
    ['Login', loginType],
    ['Date', tooltipDateFormatted(updatedDate)],
  ] as const;

  return (
    <Paper role="group" width={width} rowGap={6} alignItems="stretch">
      <Row justifyContent="space-between">
        <DeviceIcon platform={appPlatform} inHand={inHand} />
        {deviceToken && !inHand ? <SignOutButton deviceToken={deviceToken} /> : null}
      </Row>
      {facts.map(([label, value]) => (
        <StyledText key={label} size={14}>
          <StyledText size={14} weight={700}>
            {t(label)}:
          </StyledText>{' '}
          {value || t('N/A')}
        </StyledText>
      ))}
    </Paper>
  );
}

function DeviceIcon({ platform, inHand }: { platform: Device['appPlatform']; inHand: boolean }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View {...(inHand && { role: 'img', 'aria-label': t('This device') })}>
      {platform === 'ios' || platform === 'android' ? (
        <ReadableIcon
          Icon={DevicePhoneMobileIcon}
          size={ICON_SIZE}
          color={inHand ? colors.green : colors.gray}
        />
      ) : (
        <ReadableIcon Icon={DeviceTabletIcon} size={ICON_SIZE} color={colors.blue} />
      )}
    </View>
  );
}

function SignOutButton({ deviceToken }: { deviceToken: string }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [removeDevice, removing] = useAction(REMOVE_AUTH_FOR_DEVICE_TOKEN, {
    refetch: [DEVICES],
    awaitRefetch: true,
    logAs: 'removeAuthForDeviceToken onError',
  });
  if (removing) return <Spinner size="small" />;
  return (
    <Touchable aria-label={t('Log Out')} hitSlop={10} onPress={() => removeDevice({ deviceToken })}>
      <ReadableIcon Icon={ArrowRightStartOnRectangleIcon} size={26} color={colors.error} />
    </Touchable>
  );
}
