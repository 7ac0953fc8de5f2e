import type { UncaughtErrors } from "./types";

type ErrorHandler = (failure: unknown, isFatal?: boolean) => void;

/** What React Native and its engine offer, without types of their own. */
const native = globalThis as unknown as {
  ErrorUtils: { getGlobalHandler(): ErrorHandler; setGlobalHandler(handler: ErrorHandler): void };
  HermesInternal?: {
    enablePromiseRejectionTracker?(options: {
      allRejections: boolean;
      onUnhandled(id: number, failure: unknown): void;
    }): void;
  };
};

export const uncaughtErrors = {
  subscribe(listener) {
    const before = native.ErrorUtils.getGlobalHandler();
    native.ErrorUtils.setGlobalHandler((failure, isFatal) => {
      listener(failure);
      before(failure, isFatal);
    });
    // While developing, React Native shows them itself.
    if (__DEV__) return;
    native.HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_, failure) => listener(failure),
    });
  },
} satisfies UncaughtErrors;
