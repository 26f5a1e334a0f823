const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');

setFlagsFromString('--expose-gc');

/** Else what test files leave behind piles up to gigabytes in each worker. */
exports.collectGarbage = runInNewContext('gc');

// With nothing left to do, a worker would hand back its memory piece by piece, perhaps for longer than Jest waits,
// which then takes it for a leak. Whatever a test has left running still holds the worker up.
process.once('beforeExit', () => process.exit());
