import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { InAppRatingDelegate } from "./InAppRatingDelegate";

test.each([
  [true, true, 1],
  [true, false, 0],
  [false, true, 0],
])(
  "with the setting %s and a connection: %s, a rating is asked for and noted %d times",
  (autoShowInAppRating, isConnected, times) => {
    const request = jest.fn().mockResolvedValue(null);
    const dialogs = createFakeDialogs();
    const userStore = { currentUser: { autoShowInAppRating } };
    new InAppRatingDelegate({ request }, userStore, { isConnected }, dialogs).autoShow("practice");
    expect([dialogs.showRatingScreen.mock.calls.length, request.mock.calls.length]).toEqual([times, times]);
  },
);
