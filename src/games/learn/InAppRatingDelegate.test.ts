/*
 * Checks that the question for a rating and the request that notes it go together: both happen
 * once, or neither does.
 */
import { EventBus } from "@/core/events/EventBus";
import { createFake } from "@/core/testing/createFake";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { InAppRatingDelegate } from "./InAppRatingDelegate";

test.each([
  [true, true, 1],
  [true, false, 0],
  [false, true, 0],
])(
  "with the setting %s and a connection: %s, a rating is asked for and noted %d times",
  (autoShowInAppRating, isConnected, times) => {
    // The request only has to be counted, so it resolves with null.
    const eventBus = createFake(EventBus, { request: async () => null as never });
    const navigatorDelegate = createFakeNavigator();
    const rootStore = {
      userStore: { currentUser: { autoShowInAppRating } },
      networkStore: { isConnected },
      globalVarStore: {},
    };
    const screen = createFakeScreen({ eventBus, navigatorDelegate, rootStore });
    new InAppRatingDelegate(screen).autoShow("practice");
    // Both counts are read straight after `autoShow`, without an await, so the request has to go
    // out within the call itself.
    expect([navigatorDelegate.showModal.mock.calls.length, eventBus.request.mock.calls.length]).toEqual([
      times,
      times,
    ]);
  },
);
