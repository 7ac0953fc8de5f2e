import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { mergeProgress } from "./mergeProgress";

interface Reconciled {
  answer: CourseProgressRecord;
  /** What the device keeps from now on, if that changes. */
  store?: CourseProgressRecord;
  /** What the service has to be told. */
  send?: CourseProgressRecord;
}

const getTime = ({ lastestUpdate }: CourseProgressRecord): number =>
  lastestUpdate ? Date.parse(lastestUpdate) : Date.now();

/** Decides between the device's and the service's copy of a course's progress: the later one goes on. */
export function reconcileProgress(
  local: CourseProgressRecord | undefined,
  remote: CourseProgressRecord | null | undefined,
): Reconciled {
  const isKnown = remote && Object.keys(remote).length > 0;
  if (!local) return isKnown ? { answer: remote, store: remote } : { answer: {} };
  if (!isKnown) return { answer: local, send: local };
  if (getTime(local) <= getTime(remote)) return { answer: remote, store: mergeProgress(local, remote) };
  return { answer: local, send: mergeProgress(remote, local) };
}
