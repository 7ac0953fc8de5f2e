/*
 * Checks what leaving the reminders screen sends to be stored, and how the profile sums the
 * reminders up. A fake saga answers the edit request and notes its data in the shared list saved,
 * which the first test empties before each run. The second test calls describeReminders directly
 * and needs no core.
 */
import { ActionType } from "@/core/actions/ActionType";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { UserBuilder } from "@/database/builders/UserBuilder";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { describeReminders, type ReminderSettings } from "./getReminders";
import { ObservableRemindersScreen, RemindersScreenDelegate } from "./RemindersScreenDelegate";

/**
 * Both tests start from 7:05 for the words and 20:30 for the lesson.
 */
const settings: ReminderSettings = {
  globalReminder: { reminderEnabled: true, hours: 7, minutes: 5 },
  notification: { dailyTrainingReminder: true, reminderMeAt: "8:30 PM" },
};

const saved: unknown[] = [];

class FakeUserSaga extends PublicSaga {
  run() {
    return [
      serve({ request: ActionType.USER__EDIT }, ({ user }) => {
        // One request adds one entry, itself a list of changed data; this is why the result is
        // flattened before it is compared.
        saved.push(user.extraData);
        return { user: new UserBuilder().build({ userId: "ann", username: "ann" }), editedUser: user };
      }),
    ];
  }
}

test("leaving stores each reminder in its own form, and none that was not changed", async () => {
  const { bus } = createTestCore({ publicSagas: [() => new FakeUserSaga()] });
  const leaveAfter = async (
    change?: (screen: ObservableRemindersScreen, delegate: RemindersScreenDelegate) => void,
  ) => {
    // Empties the list in place, as the saga holds on to the same array. Otherwise the requests of
    // the earlier runs would be counted again.
    saved.length = 0;
    const navigatorDelegate = createFakeNavigator();
    const observableScreen = new ObservableRemindersScreen(settings);
    const screen = createFakeScreen({ eventBus: bus, observableScreen, navigatorDelegate });
    const delegate = new RemindersScreenDelegate(screen);
    change?.(observableScreen, delegate);
    delegate.save();
    // save does not return its request, so the test waits for the core to come to rest before it
    // looks.
    await whenIdle();
    expect(navigatorDelegate.dismissScreen).toHaveBeenCalledTimes(1);
    return saved.flat();
  };
  // Untouched reminders send nothing, yet the screen is still dismissed once.
  expect(await leaveAfter()).toEqual([]);
  expect(
    await leaveAfter(({ lesson }) => {
      // Only the hour changes: 20:30 becomes 0:30, which is stored as "12:30 AM".
      lesson.hours = 0;
    }),
  ).toEqual([
    { dataName: "userNotification", dataValue: { dailyTrainingReminder: true, reminderMeAt: "12:30 AM" } },
  ]);
  expect(
    await leaveAfter(({ words, lesson }, { toggle }) => {
      toggle(words, false);
      toggle(lesson, false);
    }),
  ).toEqual([
    { dataName: "globalReminder", dataValue: { reminderEnabled: false, hours: 7, minutes: 5 } },
    { dataName: "userNotification", dataValue: { dailyTrainingReminder: false, reminderMeAt: "8:30 PM" } },
  ]);
});

test("the profile tells when the learner is reminded", () => {
  const { globalReminder, notification } = settings;
  const off = { ...globalReminder, reminderEnabled: false };
  expect(describeReminders(settings)).toBe("07:05 am, 08:30 pm");
  expect(describeReminders({ globalReminder: off, notification })).toBe("08:30 pm");
  expect(
    describeReminders({ globalReminder: { ...globalReminder, hours: 20, minutes: 30 }, notification }),
  ).toBe("08:30 pm");
  // "soon" is no time of day, but with the switch off it is filtered out before it could be shown.
  const silent = { dailyTrainingReminder: false, reminderMeAt: "soon" };
  expect(describeReminders({ globalReminder: off, notification: silent })).toBe("Off");
});
