import { Animation, type AnimationProps } from './Animation';
import { namedDocuments } from './documents';
import type { LottieAnimationName } from './LottieAnimationName';

type Props = Omit<AnimationProps, 'source'> & { animationName: LottieAnimationName };

export function LottieAnimation({ animationName, ...props }: Props) {
  return <Animation key={animationName} source={namedDocuments[animationName]} {...props} />;
}
