/*
 * Stands in for video rendering: after a wait on the world's clock it answers with a sample clip,
 * moving to the next scene with each request of a member.
 */
import type { Resolvers } from '../../graphql/resolverTypes';
import { sampleClip } from '../../media/samples';
import { sceneNames } from '../../media/scenes';
import { SECOND } from '../../world/clock';

const RENDERING_TIME = 3 * SECOND;

export const videoRendering: Resolvers<'api-ai'> = {
  Mutation: {
    async creatomateVideo(_, { world, me, origin }) {
      me.renderedVideos = (me.renderedVideos ?? 0) + 1;
      // The counter is raised first, so with four scenes the first request takes index 1 and the
      // fourth wraps to 0. Counting before the wait gives overlapping requests different turns.
      const scene = sceneNames[me.renderedVideos % sceneNames.length] ?? 'beach';
      await world.clock.wait(RENDERING_TIME);
      return { id: world.newId(), url: origin + sampleClip(scene).path };
    },
  },
};
