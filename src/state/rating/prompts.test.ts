/*
 * Checks from tables of learner states when a rating is asked for and when the reminder is
 * offered. Fake navigators record what would have been shown, so no screen is rendered. The
 * reminder's rows with true also need iOS and the `showRemindOld` setting, which the test takes
 * from its surroundings.
 */
import { set } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { offerReminder } from "../reminders/offerReminder";
import { askForRating } from "./askForRating";

const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

// `ago(2)` lies 120 seconds back: too early for a wait of 3600, late enough for one of 60. `type4`
// has no entry among the waits, so nothing holds the question back.
test.each([
  [{ ratedApp: true }, 60, false],
  [{ ratingTime: ago(2), ratingType: "type2" }, 3600, false],
  [{ ratingTime: ago(2), ratingType: "type2" }, 60, true],
  [{ ratingTime: ago(2), ratingType: "type4" }, 3600, true],
  [{}, 3600, true],
])("after %j and with a wait of %i seconds a rating is asked for: %s", (known, wait, isAsked) => {
  set("ratingAppType2", wait);
  const navigatorDelegate = createFakeNavigator();
  const onBack = jest.fn();
  const screen = createFakeScreen({ navigatorDelegate, rootStore: { globalVarStore: known } });
  askForRating(screen, { momentFrom: "lesson", onBack });
  expect(navigatorDelegate.showModal.mock.calls.map(([name]) => name)).toEqual(
    isAsked ? [ScreenName.RATING_SCREEN] : [],
  );
  // `onBack` runs at once when nothing is asked; otherwise it is handed to the modal, where nobody
  // answers in this test.
  expect(onBack).toHaveBeenCalledTimes(isAsked ? 0 : 1);
});

// The rows stand on both sides of the limits: 44 and 46 minutes around the wait of 45, and 2 and 3
// around the highest count that still allows an offer.
test.each([
  [{}, true],
  [{ numberIgnoreToday: 3 }, false],
  [{ dayShowReminderNotification: ago(44) }, false],
  [{ numberIgnoreToday: 2, dayShowReminderNotification: ago(46) }, true],
  [{ showReminderNotification: false }, false],
])("to a learner with %j the reminder is offered: %s", (user, isOffered) => {
  const navigatorDelegate = createFakeNavigator();
  // The row is spread last, so that it can switch the default off.
  const currentUser = { showReminderNotification: true, ...user };
  offerReminder(createFakeScreen({ navigatorDelegate, rootStore: { userStore: { currentUser } } }));
  expect(navigatorDelegate.showLightBox).toHaveBeenCalledTimes(isOffered ? 1 : 0);
});
