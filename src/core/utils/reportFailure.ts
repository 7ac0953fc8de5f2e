import { redact } from "./redact";

type FailureReporter = (failure: unknown, place: string) => void;

let reporter: FailureReporter = (failure, place) => console.error(`${place}:`, failure);

const listeners: FailureReporter[] = [];

/** Start-up adds where else failures go that nobody is there to answer: crash reporting, the problem list. */
export function addFailureListener(listener: FailureReporter): void {
  listeners.push(listener);
}

/** Takes the place of the console. @internal Only tests do that. */
export function setFailureReporter(next: FailureReporter): void {
  reporter = next;
}

/** Never throws: whoever reports a failure goes on with its work. */
export function reportFailure(failure: unknown, place: string): void {
  for (const report of [reporter, ...listeners]) {
    try {
      report(redact(failure), place);
    } catch (error) {
      console.error("The failure reporter failed:", error);
    }
  }
}
