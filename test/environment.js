const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env');

// Ends Jest's worker with `exit`. Otherwise Node would first free its memory, which may take longer than the half second that
// Jest waits. Jest still reports real leaks: a worker in which something is still running never reaches `beforeExit`.
if (process.send) process.once('beforeExit', () => process.exit());

/**
 * Ends all timers at the end of a test file. The app leaves timers running on purpose, such as a delayed save or a request's
 * timeout. On a phone, they end with the app's process. In a test, they would keep Jest's worker alive.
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
    // Ignores immediates that were created by fake timers. The status bar may try to clear such an immediate. Node would then
    // miscount its own immediates, and one of them would never run.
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
