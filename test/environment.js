const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');

// Jest gives a worker half a second to end, and on a busy machine Node needs longer to take a large heap apart.
// `exit` skips that. A worker with something left running never gets here, so a leak is still reported. Where far more runs
// than there are processors, the system may take that long to free the memory alone, and Jest then speaks of a leak too.
if (process.send) process.once('beforeExit', () => process.exit());

/**
 * The app leaves timers running on purpose (a delayed save, a request's time-out, a debounce), and on a phone
 * they end with the process. Here they end with the test file, or they would keep Jest's worker alive.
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
          // What is still running, such as a test that ran out of time, would otherwise go on for ever.
          if (this.isOver) clearTimeout(timer);
          this.timers.push(timer);
          return timer;
        },
      });
    }
    // The status bar clears its last immediate, which may be a fake timer's. Node would count that one off
    // its own, and from then on leave an immediate waiting for ever.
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
