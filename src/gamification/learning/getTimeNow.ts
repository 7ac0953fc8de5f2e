const format = (time: number) => new Date(time).toISOString().slice(0, 19).replace("T", " ");

/**
 * The server's time by now, from what it was and when: a learner who stays offline overnight learns on the next
 * day. Without any known time, the device's own.
 */
export function getTimeNow(timeServer: string, timeLocal: string): string {
  const known = Date.parse(`${timeServer.replace(" ", "T")}Z`);
  if (Number.isNaN(known)) return timeServer || format(Date.now());
  const passed = Date.now() - Date.parse(timeLocal);
  // A clock that was set back, or was never noted, tells nothing.
  return passed > 0 ? format(known + passed) : timeServer;
}
