const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const tsx = require('tsx/cjs/api');

/** No page and no document, as on a phone. Each test file gets a stand-in server of its own. */
module.exports = class extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    const { startStandIn } = tsx.require('../../server/standIn.ts', __filename);
    this.standIn = await startStandIn({ port: 0 });
    Object.assign(this.global, { standIn: this.standIn, nodeFetch: fetch });
  }

  async teardown() {
    await super.teardown();
    await this.standIn?.close();
  }
};
