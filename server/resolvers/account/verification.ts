/*
 * Confirms a member's phone number by a texted code and takes in the selfie for their photo
 * verification. Both work in two stages: the first request notes what is wanted, and the member's
 * record changes when the code or the file comes back. Time passes in between, so what was checked
 * at the start is checked again at the end.
 */
import { randomInt } from 'node:crypto';
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { HttpError } from '../../http/route';
import { PICTURE_TYPES, processPicture } from '../../storage/processPicture';
import { handInSelfie, selfieOf } from '../../world/account/verification';
import { MINUTE } from '../../world/clock';
import { newUpload, type Photo } from '../../world/media/media';
import { finishLater, issueTarget, keepFile } from '../../world/media/storage';
import type { Member } from '../../world/members';
import { send } from '../../world/notifications/outbox';

const CODE_LIFE = 10 * MINUTE;
const HANDED_IN = 'You have already sent a selfie.';

/**
 * 'None' and 'Rejected' leave the way open for a new selfie.
 */
const hasHandedIn = ({ photoVerification }: Member) => ['Pending', 'Approved'].includes(photoVerification);

/**
 * The caller's own number is no obstacle to confirming it again. A number that still waits for its
 * code is kept in phoneCode and blocks nobody.
 */
function checkIsFree({ world, me }: Context, phoneNumber: string) {
  if (world.members.some((member) => member !== me && member.phoneNumber === phoneNumber))
    throw new Refusal('This phone number is already in use.');
}

export const verification: Resolvers = {
  Query: {
    mePhotoVerification: (_, { world, me }) => ({ status: me.photoVerification, photo: selfieOf(world, me) }),
  },

  Mutation: {
    addPhoneNumber({ phoneNumber }, context) {
      const { world, me } = context;
      // A plus, a first digit other than 0, and 7 to 15 digits in all, without spaces.
      if (!/^\+[1-9]\d{6,14}$/.test(phoneNumber)) throw new Refusal('You must enter a valid phone number.');
      checkIsFree(context, phoneNumber);

      // Draws from 0 to 999999 and fills up with zeros: 42 becomes '000042'.
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      // There is one place for a code, so asking again makes the earlier one useless.
      me.phoneCode = { code, phoneNumber, expires: world.clock.ahead(CODE_LIFE) };
      send(world, { kind: 'sms', to: phoneNumber, text: `Your Talvoren code is ${code}.`, code });
      return true;
    },

    verifyPhoneNumber({ code }, context) {
      const { world, me } = context;
      if (me.phoneCode?.code !== code) throw new Refusal('This code is not correct.');
      const { phoneNumber, expires } = me.phoneCode;
      if (world.clock.isPast(expires)) throw new Refusal('This code has expired. Please ask for a new one.');
      // Another member may have confirmed the number since the code was sent.
      checkIsFree(context, phoneNumber);

      // The number and its mark are set together, and the code is cleared so that it works once.
      Object.assign(me, { phoneNumber, verifiedPhone: true, phoneCode: undefined });
      return true;
    },

    /** Nothing changes until the file has arrived, so a failed post can be tried again. */
    uploadPhotoVerification({ args }, context) {
      const { world, me } = context;
      if (hasHandedIn(me)) throw new Refusal(HANDED_IN);

      const uploadId = world.newId();
      // The callback runs when the file arrives, by which time another upload may have been handed
      // in.
      const uploadPostInfo = issueTarget(context, args, PICTURE_TYPES, async (file) => {
        const { thumbnail, blurhash } = await processPicture(file);
        // Nothing is awaited from here to handInSelfie, so of two files processed at the same time
        // just one gets through.
        if (hasHandedIn(me)) throw new HttpError(409, HANDED_IN);
        const selfie: Photo = {
          ...newUpload(world, me, uploadId, keepFile(world, file)),
          album: 'verification',
        };
        handInSelfie(world, me, selfie);
        finishLater(world, selfie, { thumbnailPath: keepFile(world, thumbnail), blurhash });
      });
      return { uploadId, uploadPostInfo };
    },
  },
};
