import { redact } from "./redact";

type FailureReporter = (failure: unknown, place: string) => void;

let reporter: FailureReporter = (failure, place) => console.error(`${place}:`, failure);

/** Start-up sets where failures go that nobody is there to answer: crash reporting, the problem list. */
export function setFailureReporter(next: FailureReporter): void {
  reporter = next;
}

/** Never throws: whoever reports a failure goes on with its work. */
export function reportFailure(failure: unknown, place: string): void {
  try {
    reporter(redact(failure), place);
  } catch (error) {
    console.error("The failure reporter failed:", error);
  }
}
