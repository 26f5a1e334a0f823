import MapPinIcon from 'react-native-heroicons/outline/MapPinIcon';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';

export function NoLocation() {
  const { t } = useLocale();
  const { colors, textColor } = useTheme();
  const track = useTrack();

  function setLocation() {
    track('snapflirt_open_location_modal');
    openModal('LocationModal');
  }

  return (
    <>
      <StyledText size={20} color={colors.gray} align="center">
        {t('No location set')}
      </StyledText>
      <Touchable aria-label={t('Set location')} onPress={setLocation}>
        <MapPinIcon size={80} color={textColor} />
      </Touchable>
      <StyledText color={colors.gray} align="center">
        {t('Press to set your location')}
      </StyledText>
    </>
  );
}

export function NoPhoto() {
  const { t } = useLocale();
  const track = useTrack();

  function upload() {
    track('snapflirt_open_photo_modal');
    openModal('PhotoModal', { type: 'profile' });
  }

  return (
    <>
      <StyledText size={22} weight={900} align="center">
        {t('You need to set a profile photo to use Snap Flirt.')}
      </StyledText>
      <Button kind="accent" title={t('Upload a photo')} onPress={upload} />
    </>
  );
}
