/** @type {(work: () => void) => unknown} */
exports.ghQueueMicrotask = (work) => setImmediate(work);
