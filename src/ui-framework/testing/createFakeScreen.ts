import { Observer } from "@/core/observer/Observer";
import type { OpenScreen } from "../containers/OpenScreen";
import { createFakeDialogs } from "./createFakeDialogs";
import { createFakeNavigator } from "./createFakeNavigator";

type Parts<Passed, Model> = Partial<Omit<OpenScreen<Passed, Model>, "rootStore">> & {
  /** Only the stores that the test needs. */
  rootStore?: object;
};

/** For tests: an open screen with these parts. Give a navigator or dialogs of your own to see what becomes of them. */
export const createFakeScreen = <Passed extends object = object, Model = undefined>(
  parts: Parts<Passed, Model>,
): OpenScreen<Passed, Model> =>
  ({
    passedProps: {},
    observer: new Observer(),
    navigatorDelegate: createFakeNavigator(),
    dialogDelegate: createFakeDialogs(),
    ...parts,
  }) as unknown as OpenScreen<Passed, Model>;
