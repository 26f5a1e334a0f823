const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');
const tsx = require('tsx/cjs/api');
const { collectGarbage } = require('../worker');

const noTimer = () => {};

/** No page and no document, as on a phone. Each test file gets a stand-in server of its own. */
module.exports = class extends ReactNativeEnvironment {
  timers = new Set();

  async setup() {
    await super.setup();
    const { startStandIn } = tsx.require('../../server/standIn.ts', __filename);
    this.standIn = await startStandIn({ port: 0 });
    Object.assign(this.global, {
      standIn: this.standIn,
      nodeFetch: fetch,
      setTimeout: (...work) => this.keep(setTimeout(...work)),
      setInterval: (...work) => this.keep(setInterval(...work)),
    });
  }

  keep(timer) {
    this.timers.add(timer);
    return timer;
  }

  async teardown() {
    // Else the app would go on after its tests, and hold the worker up. In a browser the page sees to it.
    Object.assign(this.global, { setTimeout: noTimer, setInterval: noTimer });
    this.timers.forEach(clearTimeout);
    await super.teardown();
    await this.standIn?.close();
    collectGarbage();
  }
};
