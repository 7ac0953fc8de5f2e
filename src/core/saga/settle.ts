/**
 * Wait for this before cancelling a task: a notice can set off the cancelling while the task that sent it is
 * still running, and a running generator cannot be ended.
 */
export const settle = (): Promise<void> => Promise.resolve();
