import {
  APPROVE_PHOTO,
  APPROVE_PROFILE_PHOTO,
  APPROVE_REEL,
  APPROVE_VIDEO,
  PROFILE_PHOTOS_FOR_REVIEW,
  PUBLIC_PHOTOS_FOR_REVIEW,
  PUBLIC_VIDEOS_FOR_REVIEW,
  REELS_FOR_REVIEW,
} from '@/api/moderator';
import { PhotoModerateCard } from './PhotoModerateCard';
import { ReviewQueue } from './ReviewQueue';
import { VideoModerateCard } from './VideoModerateCard';

declare module '@/core/navigation/routes' {
  interface Routes {
    ModProfilePhotos: undefined;
    ModPublicPhotos: undefined;
    ModPublicVideos: undefined;
    ModReelVideos: undefined;
  }
}

export const ModProfilePhotos = () => (
  <ReviewQueue
    query={PROFILE_PHOTOS_FOR_REVIEW}
    itemsOf={(data) => data.profilePhotosForReview}
    keyOf={(user) => user._id}
    whenEmpty="No photos to moderate"
    logAs="Error approving photo"
    renderCard={(user, size, decide) => (
      <PhotoModerateCard
        {...size}
        user={user}
        photo={user.profilePhoto}
        handleApprove={(userId, value, rejectReason) =>
          decide(APPROVE_PROFILE_PHOTO, { userId, value, rejectReason })
        }
      />
    )}
  />
);

export const ModPublicPhotos = () => (
  <ReviewQueue
    query={PUBLIC_PHOTOS_FOR_REVIEW}
    itemsOf={(data) => data.publicPhotosForReview}
    keyOf={({ photo }) => photo.uploadId}
    whenEmpty="No photos to moderate"
    logAs="Error approving photo"
    renderCard={({ user, photo }, size, decide) => (
      <PhotoModerateCard
        {...size}
        user={user}
        photo={photo}
        handleApprove={(_memberId, value, rejectReason) =>
          decide(APPROVE_PHOTO, { uploadId: photo.uploadId, value, rejectReason })
        }
      />
    )}
  />
);

export const ModPublicVideos = () => (
  <ReviewQueue
    query={PUBLIC_VIDEOS_FOR_REVIEW}
    itemsOf={(data) => data.publicVideosForReview}
    keyOf={(video) => video.uploadId}
    whenEmpty="No videos to moderate"
    logAs="Error approving video"
    renderCard={(video, size, decide) => (
      <VideoModerateCard
        {...size}
        video={video}
        handleApprove={(value) => decide(APPROVE_VIDEO, { uploadId: video.uploadId, value })}
      />
    )}
  />
);

export const ModReelVideos = () => (
  <ReviewQueue
    query={REELS_FOR_REVIEW}
    itemsOf={(data) => data.reelsForReview}
    keyOf={(reel) => reel._id}
    whenEmpty="No reels to moderate"
    logAs="Error approving reel"
    renderCard={(reel, size, decide) => (
      <VideoModerateCard
        {...size}
        video={reel}
        handleApprove={(value) => decide(APPROVE_REEL, { reelId: reel._id, value })}
      />
    )}
  />
);
