/*
 * Lets a member record and delete voice prompts, with a fixed limit for each member. The limit is
 * checked twice, when the target is requested and when the file arrives, because a requested
 * upload reserves no place. Deletion frees a place by taking the prompt off `world.voicePrompts`.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { HttpError } from '../../http/route';
import { ownedBy, type VoicePrompt } from '../../world/media/media';
import { dropFiles, finishLater, issueTarget, keepFile } from '../../world/media/storage';

const LIMIT = 5;
const FULL = `Max ${LIMIT} voice recordings allowed.`;

const isFull = ({ world, me }: Context) => ownedBy(world.voicePrompts, me).length >= LIMIT;

export const voicePrompts: Resolvers = {
  Mutation: {
    // The recording exists once its file has arrived, and by then another may have taken the last place.
    uploadVoicePrompt({ args }, context) {
      const { world, me } = context;
      // Refuses early, before an upload target is issued.
      if (isFull(context)) throw new Refusal(FULL);

      const uploadId = world.newId();
      const uploadPostInfo = issueTarget(context, args, ['audio/mp4'], async (file) => {
        // With four recordings, two targets can be handed out: the first file takes the fifth
        // place and the second gets 409. It is an HTTP error because the file comes by its own
        // request, after the mutation has answered. Throwing here also comes before `keepFile`, so
        // no file is kept.
        if (isFull(context)) throw new HttpError(409, FULL);
        const prompt: VoicePrompt = {
          _id: world.newId(),
          uploadId,
          ownerId: me._id,
          created: world.clock.now(),
          path: keepFile(world, file),
          uploadComplete: false,
          text: args.promptText,
        };
        world.voicePrompts.push(prompt);
        finishLater(world, prompt);
      });
      return { uploadId, uploadPostInfo };
    },

    // A recording that is gone already counts as deleted: the first answer may have been lost.
    deleteVoicePrompt({ uploadId }, { world, me }) {
      const prompt = world.voicePrompts.find((one) => one.uploadId === uploadId);
      if (!prompt) return true;
      if (prompt.ownerId !== me._id) throw new Refusal('This is not one of your voice recordings.');
      // Only this one prompt leaves the list. The replaced array means that a reference taken
      // earlier still shows it.
      world.voicePrompts = world.voicePrompts.filter((one) => one !== prompt);
      dropFiles(world, prompt);
      return true;
    },
  },
};
