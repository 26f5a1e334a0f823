import man from '@assets/verifyexample_man.jpg';
import woman from '@assets/verifyexample_woman.jpg';
import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { Picture } from '@/device/pictures/Picture';
import { Col } from '@/ui/layout/Col';
import { Label } from '@/ui/text/Label';
import { StyledText } from '@/ui/text/StyledText';

/** What a member agrees to before taking the selfie, with an example. */
export function ConfirmContent() {
  const { t } = useLocale();
  const { profile } = useProfile();
  return (
    <Col padding={0}>
      <StyledText>
        {t(
          'I confirm that this photo is a selfie of me and I am holding a paper with my username and the current date written on it so both my face and the paper are clearly visible.',
        )}
      </StyledText>
      <Label>{`${t('Example')}:`}</Label>
      <Picture source={profile?.gender === 'MAN' ? man : woman} style={styles.example} />
    </Col>
  );
}

const styles = StyleSheet.create({
  example: { width: '100%', maxWidth: 270, aspectRatio: 1, alignSelf: 'center', borderRadius: 12 },
});
