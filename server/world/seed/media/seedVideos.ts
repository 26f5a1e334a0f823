import { sampleClip } from '../../../media/samples';
import type { Video } from '../../media/media';
import { type Member, memberNamed, memberOf } from '../../members';
import { relationsTo } from '../../people/relations';
import { approvedUpload, type Seeding } from '../seeding';

/** Private videos for Maya and for all who let her in, and public ones for the member with everything. */
export function seedVideos({ world, maya: { member: maya } }: Seeding) {
  const add = (owner: Member, album: Video['album'], file: Parameters<typeof approvedUpload>[2]) =>
    world.videos.push({ ...approvedUpload(world, owner, file), album });

  add(maya, 'private', sampleClip('sunset'));
  add(maya, 'private', { path: sampleClip('forest').path });
  for (const { fromId } of relationsTo(world, maya, 'privateAccess'))
    add(memberOf(world, fromId), 'private', sampleClip('beach'));
  for (const scene of ['mountains', 'balloons', 'city'] as const)
    add(memberNamed(world, 'valentin'), 'public', sampleClip(scene));
}
