// Runs on import, before all other code of the app: that code can fail while it is being loaded.
import { uncaughtErrors } from "@/platform/uncaught-errors";
import { addFailureListener, reportFailure } from "../utils/reportFailure";
import { crashReports } from "./crashReports";

let lastStored = Promise.resolve();

crashReports.start();
addFailureListener((failure, place) => {
  lastStored = crashReports.report(failure, place).catch(() => {});
});
uncaughtErrors.subscribe((failure) => {
  reportFailure(failure, "Uncaught");
  return lastStored;
});
