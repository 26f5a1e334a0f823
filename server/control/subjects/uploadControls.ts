import { STORAGE } from '../../storage/storageRoutes';
import { decideOnSelfie } from '../../world/account/verification';
import { inAlbum } from '../../world/media/media';
import { memberNamed } from '../../world/members';
import { type ControlRow, times, username } from '../fields';

const reviews = {
  approved: { verified: true, approved: true },
  rejected: { verified: true, approved: false },
  unreviewed: { verified: false, approved: false },
};

export const uploadControls = {
  answerUploads: {
    title: 'Answer uploads differently',
    hint: `The storage keeps nothing and answers so. The faults above reach it as the operation "${STORAGE}".`,
    fields: [
      { label: 'Status', type: 'number', example: 200 },
      { label: 'Text', type: 'string', example: 'The storage is full.', optional: true },
      times,
    ],
    run({ traffic }, status: number, text?: string, times?: number) {
      if (status < 200 || status > 599) throw new Error('A status lies between 200 and 599.');
      traffic.faults.push({ kind: 'status', operation: STORAGE, status, text, times });
    },
  },
  stallNextUpload: {
    title: 'Stall the next upload',
    hint: 'Its file is stored, and its processing never finishes.',
    fields: [],
    run: ({ world }) => void world.storage.stalling++,
  },
  reviewPhoto: {
    title: 'Review a photo',
    hint: "Changes the moderators' decision on one of a member's public or private photos.",
    fields: [
      username,
      { label: 'Place in the album (from 1)', type: 'number', example: 2 },
      { label: 'Decision', type: 'string', choices: Object.keys(reviews) },
      { label: 'Album', type: 'string', choices: ['public', 'private'], optional: true },
    ],
    run(
      { world },
      username: string,
      place: number,
      decision: keyof typeof reviews,
      album?: 'public' | 'private',
    ) {
      const photo = inAlbum(world.photos, memberNamed(world, username), album ?? 'public')[place - 1];
      if (!photo) throw new Error(`${username} has no such photo.`);
      Object.assign(photo, reviews[decision]);
    },
  },
  reviewSelfie: {
    title: 'Review a selfie',
    hint: "Decides on a member's photo verification, and notifies the member.",
    fields: [username, { label: 'Decision', type: 'string', choices: ['approved', 'rejected'] }],
    run({ world }, username: string, decision: 'approved' | 'rejected') {
      decideOnSelfie(world, memberNamed(world, username), decision === 'approved');
    },
  },
  reviewMatchVideo: {
    title: 'Review a match video',
    hint: "Decides on a member's match video. Their card plays it only once it is approved.",
    fields: [username, { label: 'Decision', type: 'string', choices: Object.keys(reviews) }],
    run({ world }, username: string, decision: keyof typeof reviews) {
      const [video] = inAlbum(world.videos, memberNamed(world, username), 'match');
      if (!video) throw new Error(`${username} has no match video.`);
      Object.assign(video, reviews[decision]);
    },
  },
} satisfies Record<string, ControlRow>;
