const { TestEnvironment } = require('jest-environment-jsdom');
const tsx = require('tsx/cjs/api');
const { collectGarbage } = require('./worker');

// What jsdom lacks or has only in part. Requests and their bodies must be of one family.
const fromNode = [
  ...['fetch', 'Headers', 'Request', 'Response', 'ReadableStream', 'AbortController', 'AbortSignal'],
  ...['TextEncoder', 'TextDecoder', 'structuredClone', 'FormData', 'Blob', 'File'],
];

const homeZone = Intl.DateTimeFormat().resolvedOptions().timeZone;
const setTimeZone = (zone = homeZone) => void (process.env.TZ = zone);

/** jsdom; a screen test (`.test.tsx`) also gets a stand-in server of its own, and stands on that server's site. */
module.exports = class extends TestEnvironment {
  constructor(config, context) {
    super(config, context);
    this.needsServer = context.testPath.endsWith('.tsx');
    for (const name of fromNode) this.global[name] = globalThis[name];
    // Node's `fetch` reads only the object addresses that Node has made.
    Object.assign(this.global.URL, {
      createObjectURL: URL.createObjectURL,
      revokeObjectURL: URL.revokeObjectURL,
    });
    // A test's own `process.env` is a copy, which dates don't follow.
    this.global.setTimeZone = setTimeZone;
  }

  async setup() {
    await super.setup();
    if (!this.needsServer) return;
    const { startStandIn } = tsx.require('../server/standIn.ts', __filename);
    this.standIn = await startStandIn({ port: 0 });
    this.global.standIn = this.standIn;
    this.dom.reconfigure({ url: this.standIn.url });
  }

  async teardown() {
    await super.teardown();
    await this.standIn?.close();
    collectGarbage();
  }
};
