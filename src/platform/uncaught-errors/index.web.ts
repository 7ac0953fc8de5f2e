/*
 * Passes a page's uncaught errors and unhandled promise rejections to the listener, without
 * waiting for it to finish.
 */
import type { UncaughtErrors } from "./types";

export const uncaughtErrors = {
  subscribe(listener) {
    // Some error events carry no error object, so the message is told in its place.
    window.addEventListener("error", ({ error, message }) => listener(error ?? message));
    window.addEventListener("unhandledrejection", ({ reason }) => listener(reason));
  },
} satisfies UncaughtErrors;
