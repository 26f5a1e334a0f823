import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { UploadRule } from '@/features/media/upload/UploadRule';
import { cutText } from '@/model/text/shorten';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { StyledText } from '@/ui/text/StyledText';

const MAX_DESCRIPTION = 150;

type Field<Value> = { value: Value; onChange: (value: Value) => void };

export function DescriptionField({ value, onChange }: Field<string>) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View style={styles.wide}>
      <StyledTextInput
        mode="flat"
        multiline
        numberOfLines={2}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        placeholder={t('Write a short description...')}
        value={value}
        onChangeText={(text) => onChange(cutText(text, MAX_DESCRIPTION))}
      />
      <StyledText
        size={12}
        align="right"
        color={colors.gray}
      >{`${value.length}/${MAX_DESCRIPTION}`}</StyledText>
    </View>
  );
}

export type Consents = { rights: boolean; self: boolean };

export function ConsentBlock({ value, onChange, onPublish }: Field<Consents> & { onPublish: () => void }) {
  const { t } = useLocale();
  return (
    <Animated.View entering={ZoomIn} style={styles.block}>
      <SwitchRow
        label={t(
          'I confirm that I have copyrights for this media and included music and accept the terms of use.',
        )}
        value={value.rights}
        onChange={(rights) => onChange({ ...value, rights })}
      />
      <SwitchRow
        label={t('This video shows myself and I understand it will be used for matching purposes.')}
        value={value.self}
        onChange={(self) => onChange({ ...value, self })}
      />
      <Button
        kind="accent"
        title={t('Publish')}
        disabled={!value.rights || !value.self}
        onPress={onPublish}
      />
    </Animated.View>
  );
}

const rules: TextKey[] = [
  'Videos should show yourself or something you have created with you in it.',
  'For best result use a video with portrait format.',
  'Your latest video will appear on the match screen and be the one other members vote on.',
  'Videos may not include unappropriate material such as nudity or children.',
  'Videos showing only a still image will not be approved.',
  'Reels must follow the terms of use. Any violation may result in a permanent ban.',
  'Do NOT spam or create duplicate reels. Any violation may result in a permanent ban.',
  'You must have the necessary rights to upload the video and music in the video. You are responsible for the content you upload.',
];

export function ReelRules() {
  const { colors } = useTheme();
  return (
    <View style={styles.block}>
      {rules.map((text, place) => (
        <UploadRule key={text} text={text} boltColor={colors.pink} stressed={place === 0} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch', gap: 4 },
  block: { alignSelf: 'stretch', gap: 12 },
});
