import { setTimeout as sleep } from "node:timers/promises";

/** Below the time that a test is given, so that a failure names what was waited for. */
const PATIENCE = 20_000;
const POLL = 2;

const now = () => process.uptime() * 1000;

/**
 * For tests: waits until the condition holds, and fails when it doesn't come to. It goes by the real clock, so a
 * test with fake timers moves them in `step`.
 */
export async function until(
  condition: () => unknown,
  step: () => unknown = () => sleep(POLL),
): Promise<void> {
  const deadline = now() + PATIENCE;
  while (!(await condition())) {
    if (now() > deadline) throw new Error(`Waited in vain for ${condition}`);
    await step();
  }
}
