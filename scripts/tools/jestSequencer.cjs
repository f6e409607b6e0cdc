const { default: Sequencer } = require('@jest/test-sequencer');

const isLong = ({ path }) => path.includes('/App/road/');

/** Begins with what takes longest, or it would run on alone at the end. Jest would go by the size of the files. */
module.exports = class extends Sequencer {
  sort(tests) {
    const sorted = super.sort(tests);
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
