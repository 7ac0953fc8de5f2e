import { redact } from "./redact";

type FailureReporter = (failure: unknown, place: string) => void;
type FailureListener = (failure: unknown, place: string, isAnswered: boolean) => void;

let reporter: FailureReporter = (failure, place) => console.error(`${place}:`, failure);

const listeners: FailureListener[] = [(failure, place) => reporter(failure, place)];

/** Start-up adds where else failures go that nobody is there to answer: crash reporting, the problem list. */
export function addFailureListener(listener: FailureListener): void {
  listeners.push(listener);
}

/** Takes the place of the console. @internal Only tests do that. */
export function setFailureReporter(next: FailureReporter): void {
  reporter = next;
}

/**
 * Never throws: whoever reports a failure goes on with its work. One that is also answered by a `_FAILED` action is
 * recorded there.
 */
export function reportFailure(failure: unknown, place: string, isAnswered = false): void {
  for (const listener of listeners) {
    try {
      listener(redact(failure), place, isAnswered);
    } catch (error) {
      console.error("The failure reporter failed:", error);
    }
  }
}
