// Gives a fresh clone's editors and single tests the types they import. A production install can't, nor needs it.
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { generateTypes } from './prepare.mjs';
import { giveUp, root } from './programs.mjs';

const hasTools = existsSync(join(root, 'node_modules/tsx'));
if (hasTools && !process.env.TYPES_FOLLOW) await generateTypes().catch(giveUp);
