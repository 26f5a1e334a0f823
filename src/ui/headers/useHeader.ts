import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';

type HeaderParts = {
  /** The text in the centre. */
  title?: string;
  left?: ReactNode;
  right?: ReactNode;
};

/** Replaces parts of the header that the stack gives the calling screen. */
export function useHeader({ title, left, right }: HeaderParts) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      ...(title !== undefined && { title }),
      ...(left !== undefined && { headerLeft: () => left }),
      ...(right !== undefined && { headerRight: () => right }),
    });
  }, [navigation, title, left, right]);
}
