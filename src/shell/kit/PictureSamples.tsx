/*
 * Draws three sections of samples: icons, avatars and animations. The icon rows run one list of
 * glyphs through a plain and a gradient component, so that the two can be compared glyph by glyph.
 * Avatars use a bundled photo and therefore need no signed-in member. Animations stay unmounted
 * until asked for, as they all loop at once.
 */
import textLogo from '@assets/logo-text-white.png';
import photo from '@assets/verifyexample_man.jpg';
import { Asset } from 'expo-asset';
import { useState } from 'react';
import { View } from 'react-native';
import Squares2X2Icon from 'react-native-heroicons/solid/Squares2X2Icon';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { Picture } from '@/device/pictures/Picture';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { LottieAnimationName } from '@/ui/animation/LottieAnimationName';
import { CustomIcon, type Glyph } from '@/ui/icons/CustomIcon';
import { GradientCustomIcon } from '@/ui/icons/GradientCustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { GradientMasked } from '@/ui/icons/GradientMasked';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { Row } from '@/ui/layout/Row';
import { Avatar } from '@/ui/pictures/Avatar';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { Pulse } from '@/ui/widgets/Pulse';
import { Choice, Section } from './Section';

/**
 * Holds one glyph for each icon library listed. The library's name is the React key in both rows,
 * so a second glyph from the same library would clash unless the key changes as well.
 */
const glyphs: Glyph[] = [
  { iconLib: 'FontAwesome', iconName: 'dollar' },
  { iconLib: 'Ion', iconName: 'menu' },
  { iconLib: 'AntDesign', iconName: 'gift' },
  { iconLib: 'Octicons', iconName: 'heart-fill' },
  { iconLib: 'MaterialIcons', iconName: 'filter-list' },
  { iconLib: 'MaterialCommunityIcons', iconName: 'crown-outline' },
  { iconLib: 'FontAwesome5', iconName: 'coins' },
  { iconLib: 'FontAwesome6', iconName: 'xmark' },
  { iconLib: 'SimpleLineIcons', iconName: 'plane' },
];
/**
 * Both points share the same y, so the gradient's line is level and the colours change only from
 * left to right.
 */
const sideways = { start: { x: 0, y: 0.6 }, end: { x: 1, y: 0.6 } };

/**
 * A fragment joins the sections without a view of its own, so the parent column's row gap applies
 * between them.
 */
export function PictureSamples() {
  return (
    <>
      <Icons />
      <Avatars />
      <Animations />
    </>
  );
}

/**
 * Each header icon type serves as key, type and toast text, so a new value in HeaderIconType
 * appears here by itself. The separate AddNew after them shows the same component with its size
 * and colours overridden.
 */
function Icons() {
  const { colors, textColor } = useTheme();
  // Its 120 by 40 must agree with the width and height given to GradientMasked below, or the logo
  // and its gradient would no longer cover the same area.
  const logo = <Picture source={textLogo} fit="contain" style={{ width: 120, height: 40 }} />;
  return (
    <Section title="Icons">
      <Row colGap={10}>
        {glyphs.map((glyph) => (
          <CustomIcon key={glyph.iconLib} {...glyph} size={30} color={textColor} />
        ))}
      </Row>
      <Row colGap={10}>
        {glyphs.map((glyph) => (
          <GradientIcon key={glyph.iconLib} {...glyph} size={30} gradients={colors.gradientSecondary} />
        ))}
      </Row>
      <Row colGap={10}>
        <GradientCustomIcon
          icon={<Squares2X2Icon size={40} color="white" />}
          size={40}
          gradients={colors.gradientPrimary}
        />
        <GradientIcon
          iconLib="Octicons"
          iconName="heart-fill"
          size={40}
          gradients={colors.gradientLogo}
          opacity={0.5}
        />
        <GradientMasked
          element={logo}
          width={120}
          height={40}
          gradients={colors.gradientLogo}
          {...sideways}
        />
      </Row>
      <Row colGap={6}>
        {Object.values(HeaderIconType).map((type) => (
          <HeaderIcon key={type} type={type} onPress={() => showToast<string>(type)} />
        ))}
        <HeaderIcon
          type="AddNew"
          size={48}
          circleGradients={[colors.pink, colors.orange]}
          iconColor={colors.white}
          onPress={() => showToast<string>('AddNew')}
        />
      </Row>
    </Section>
  );
}

/**
 * The first two avatars get no picture, which shows what is drawn in its absence. In the last
 * group the pulse comes before the avatar, so it lies beneath it.
 */
function Avatars() {
  const { colors } = useTheme();
  // The avatar takes an address as text, so the bundled photo is resolved to its URI.
  const imageUrl = Asset.fromModule(photo).uri;
  return (
    <Section title="Avatars">
      <Row colGap={10}>
        <Avatar size={40} />
        <MemberAvatar size={40} member={null} />
        <Avatar size={50} imageUrl={imageUrl} blur />
        <Avatar size={60} imageUrl={imageUrl} online moodEmoji=":star-struck:" />
        <View>
          <Pulse size={140} top={10} left={10} />
          <Avatar size={90} imageUrl={imageUrl} borderWidth={6} borderGradient={colors.gradientLogo} online />
        </View>
      </Row>
    </Section>
  );
}

function Animations() {
  // Starting at false mounts no animation with the page. Switching off removes them rather than
  // pausing, so the next press starts them from the beginning.
  const [playing, setPlaying] = useState(false);
  return (
    <Section title="Animations">
      <Choice title="Play all" chosen={playing} onPress={() => setPlaying(!playing)} />
      <Row>
        {playing &&
          Object.values(LottieAnimationName).map((name) => (
            <LottieAnimation key={name} animationName={name} autoPlay loop width={84} height={84} />
          ))}
      </Row>
    </Section>
  );
}
