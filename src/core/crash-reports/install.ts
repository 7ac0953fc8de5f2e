// Runs on import, before all other code of the app: that code can fail while it is being loaded.
import { uncaughtErrors } from "@/platform/uncaught-errors";
import { RequestError } from "../actions/RequestError";
import { getStatus } from "../request/getStatus";
import { HttpError } from "../request/HttpError";
import { addFailureListener, reportFailure } from "../utils/reportFailure";
import { crashReports } from "./crashReports";

let lastStored = Promise.resolve();

crashReports.start();
addFailureListener((failure, place) => {
  // What a server answers, or keeps to itself, is no fault of the app, and the learner has been told.
  if (failure instanceof HttpError || failure instanceof RequestError || getStatus(failure)) return;
  lastStored = crashReports.report(failure, place).catch(() => {});
});
uncaughtErrors.subscribe((failure) => {
  reportFailure(failure, "Uncaught");
  return lastStored;
});
