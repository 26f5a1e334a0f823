import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { MatchingMember } from '@/api/types';
import { useUnderCard } from '@/core/members/useUnderCard';
import type { VideoHandle } from '@/device/media/video/videoHandle';
import { VideoPlayer } from '@/device/media/video/VideoPlayer';
import { Picture } from '@/device/pictures/Picture';
import { getImageSource } from '@/ui/imageSources';
import type { CardVideo } from './cardVideo';

type Props = {
  photo: MatchingMember['profilePhoto'];
  video: CardVideo | undefined;
  handle: VideoHandle;
  isCurrent: boolean;
};

/** The photo stands in for the video until its first frame. A waiting card has no player; a leaving one keeps its last frame. */
export function CardMedia({ photo, video, handle, isCurrent }: Props) {
  const [hasBeenCurrent, setHasBeenCurrent] = useState(isCurrent);
  const [shownSource, setShownSource] = useState<string>();
  if (isCurrent && !hasBeenCurrent) setHasBeenCurrent(true);

  return (
    <>
      {(!video || video.source !== shownSource) && (
        <Picture
          source={getImageSource(photo?.url, 'profile.png')}
          blurhash={photo?.blurhash}
          style={StyleSheet.absoluteFill}
        />
      )}
      {video && hasBeenCurrent && (
        <VideoPlayer
          {...video}
          loop
          handle={handle}
          onFirstFrame={() => setShownSource(video.source)}
          style={StyleSheet.absoluteFill}
        />
      )}
      {video && isCurrent && <PlayWhileFocused key={video.source} handle={handle} />}
    </>
  );
}

// By the handle and not by a property: a frozen screen isn't redrawn when it loses the focus.
function PlayWhileFocused({ handle }: { handle: VideoHandle }) {
  const isCovered = useUnderCard();
  useFocusEffect(() => {
    if (isCovered) return;
    handle.play();
    return handle.pause;
  });
  return null;
}
