/** Of browsers. The first task after a frame is painted stops a clock: a timer waits for what is queued by then. */
declare const scheduler: { postTask(task: () => void, how: { priority: string }): Promise<void> };
