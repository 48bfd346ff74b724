const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');

// Jest gives a worker half a second to end. On a busy machine, Node needs longer to free a large heap, and `exit` skips that. A
// worker that still has something running never gets here, so Jest still reports leaks. If far more test runs than processors
// are active, even the system may need longer to free the memory. Jest then reports a leak by mistake.
if (process.send) process.once('beforeExit', () => process.exit());

/**
 * The app leaves timers running on purpose, such as a delayed save, a request's timeout or a debounce. On a phone, they end
 * with the process. Here, they end with the test file. Otherwise they would keep Jest's worker alive.
 */
module.exports = class extends PhoneEnvironment {
  timers = [];
  isOver = false;

  constructor(...args) {
    super(...args);
    for (const name of ['setTimeout', 'setInterval']) {
      this.global[name] = new Proxy(this.global[name], {
        apply: (start, _, timing) => {
          const timer = start(...timing);
          // Code that is still running, such as a test that has timed out, must not start further timers.
          if (this.isOver) clearTimeout(timer);
          this.timers.push(timer);
          return timer;
        },
      });
    }
    // The status bar clears its last immediate, which may belong to fake timers. Node would then miscount its own immediates,
    // and one of them would never run.
    this.global.clearImmediate = (immediate) => {
      if (immediate?.constructor.name === 'Immediate') clearImmediate(immediate);
    };
  }

  teardown() {
    this.isOver = true;
    for (const timer of this.timers) clearTimeout(timer);
    return super.teardown();
  }
};
