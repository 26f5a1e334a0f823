import { useTheme } from '@/core/theme/useTheme';
import { UploadRule } from '@/features/media/upload/UploadRule';
import { Col } from '@/ui/layout/Col';

export function SelfieRules() {
  const { colors } = useTheme();
  return (
    <Col maxWidth={320} padding={0}>
      <UploadRule text="The photo must show your face clearly." />
      <UploadRule text="The person on the photo must be matching your profile photo. Reviewers must be able to determine that it is the same person on both photos." />
      <UploadRule
        stressed
        stressColor={colors.blue}
        text="This photo is only visible to reviewers and will not be shown to other users."
      />
      <UploadRule
        important
        text="When taking the selfie photo you must hold a paper with your username and the current date written on it. Both your face and the paper must be visible on the photo."
      />
      <UploadRule text="An approved photo verification is rewarded with 100 Credits!" />
    </Col>
  );
}
