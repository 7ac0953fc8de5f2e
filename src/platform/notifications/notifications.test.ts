/*
 * Checks how the phones' module reads a tapped notification and when it registers for push, with
 * `expo-notifications` mocked. `tap` gives the mock a memory: the last response stays until the
 * module clears it, which is how the tests can tell "once" from "again".
 */
import Constants from "expo-constants";
import * as system from "expo-notifications";
import { Platform } from "react-native";
import type { Notifications } from "./types";

jest.mock("expo-constants", () => ({ expoConfig: { extra: {} } }));
// `PROVISIONAL` must have a value: the permissions below carry no `ios`, and its missing status
// would equal a missing constant and count as granted.
jest.mock("expo-notifications", () => ({
  IosAuthorizationStatus: { PROVISIONAL: 3 },
  addNotificationResponseReceivedListener: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  getDevicePushTokenAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  getPermissionsAsync: jest.fn(),
}));

// By its whole name: Node would take its own twin.
const { notifications } = jest.requireActual<{ notifications: Notifications }>("./index.ts");
const phone = system as unknown as Record<keyof typeof system, jest.Mock>;

/** Has the system remember a tap until it is told to forget it. */
function tap(trigger: object | null, data?: object) {
  const response = { notification: { request: { trigger, content: { data } } } };
  phone.getLastNotificationResponse.mockReturnValue(response);
  phone.clearLastNotificationResponse.mockImplementation(() =>
    phone.getLastNotificationResponse.mockReturnValue(null),
  );
  return response;
}

const extra = { uri: "tovi://video/whales" };

// Each row holds the trigger, the content's data and the expected payload. A text that begins with
// "{" is parsed, but "{oops" can't be and stays as it is. A collapse key of null adds no
// `collapse_key`.
test.each([
  ["a reminder", { type: "daily" }, { extra: { keyNoti: "streak" } }, { extra: { keyNoti: "streak" } }],
  ["one that says nothing", null, undefined, {}],
  [
    "a push on iOS",
    { type: "push", payload: { collapse_key: "news", extra } },
    {},
    { collapse_key: "news", extra },
  ],
  [
    "a push on Android, whose records are texts",
    { type: "push", remoteMessage: { collapseKey: "news", data: { extra: JSON.stringify(extra) } } },
    undefined,
    { collapse_key: "news", extra },
  ],
  [
    "a push with a broken record",
    { type: "push", remoteMessage: { collapseKey: null, data: { extra: "{oops", ...extra } } },
    undefined,
    { extra: "{oops", ...extra },
  ],
])("%s is read, once, when it starts the app", (_name, trigger, data, payload) => {
  tap(trigger, data);
  expect(notifications.takeLaunchNotification()).toEqual({ payload });
  expect(notifications.takeLaunchNotification()).toBeUndefined();
});

test("one that is tapped while the app runs does not also count as the one that started it", () => {
  const listener = jest.fn();
  notifications.subscribeOpened(listener);
  // Calls what `subscribeOpened` gave to the system. `tap` has made the system remember this
  // response by then, so the last check holds only because the module clears it.
  phone.addNotificationResponseReceivedListener.mock.calls[0][0](tap(null, extra));
  expect(listener.mock.calls).toEqual([[{ payload: extra }]]);
  expect(notifications.takeLaunchNotification()).toBeUndefined();
});

// Push counts only when it is switched on for the platform that runs: in the last row another one
// has it, and nothing is registered.
test.each([
  [{ [Platform.OS]: true }, true, 1],
  [{ [Platform.OS]: true }, false, 0],
  [{ [Platform.OS]: false, other: true }, true, 0],
])("with push for %j and permission %s, the device registers %d times", async (hasPush, granted, times) => {
  // The module reads `extra` anew at each call, so changing the mocked object is enough.
  Object.assign(Constants.expoConfig?.extra ?? {}, { hasPush });
  phone.getPermissionsAsync.mockResolvedValue({ granted });
  await notifications.registerForPush();
  // Needs the mock's calls to be cleared between tests, else the second row would still count the
  // first one's call.
  expect(phone.getDevicePushTokenAsync).toHaveBeenCalledTimes(times);
});
