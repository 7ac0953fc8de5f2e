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

/** How long an app that has failed for good may live on, to store why. */
const LAST_WORDS_TIME = 2000;

export const uncaughtErrors = {
  subscribe(listener) {
    const before = native.ErrorUtils.getGlobalHandler();
    native.ErrorUtils.setGlobalHandler((failure, isFatal) => {
      const done = listener(failure);
      const handOn = () => before(failure, isFatal);
      if (!isFatal || __DEV__) return handOn();
      const timeUp = new Promise((resolve) => setTimeout(resolve, LAST_WORDS_TIME));
      void Promise.race([done, timeUp]).then(handOn, handOn);
    });
    // While developing, React Native shows them itself.
    if (__DEV__) return;
    native.HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_, failure) => listener(failure),
    });
  },
} satisfies UncaughtErrors;
