/*
 * Checks how addresses are split into routes and what the delegate then does with them, whether
 * they come from the launch, a running app, the clipboard or a notification. Fake navigators and
 * dialogs write to one shared log, so the order of effects and the tab that caused them can be
 * compared. The delegate module keeps its newest instance and its listeners for the whole run, so
 * the tests build on each other: the last one creates no delegate and needs the link test to have
 * run before it.
 */
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ScreenName } from "@/core/enums/ScreenName";
import { clipboard } from "@/platform/clipboard/index.node";
import { links } from "@/platform/links/index.node";
import { notifications } from "@/platform/notifications/index.node";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { DeepLinkDelegate } from "./DeepLinkDelegate";
import { parseRoute } from "./parseDeepLink";

// `route` is what gets opened and `slug` what the address said: "friends" opens as "friends-1-1".
// A part with an encoded slash leaves an empty route, which the delegate answers with the
// not-found dialog.
test.each([
  [
    "https://a.example/video/big-dog/abc?utm=x-y&next=https://b.example/z",
    "abc",
    "abc?utm=x-y&next=https://b.example/z",
  ],
  ["tovi://https://a.example/tvshows/friends/", "friends-1-1", "friends"],
  ["https://a.example/tvshows/friends-2-3", "friends-2-3", "friends-2-3"],
  ["https://a.example/video/..%2Fadmin", "", "..%2Fadmin"],
])("%s leads to the id %j", (address, route, slug) => {
  expect(parseRoute(address)).toEqual({ route, slug });
});

// Undefined differs from an empty route: the delegate then does nothing, without a dialog.
test("an address without parts leads nowhere", () => {
  expect(["", "tovi://", "tovi://video"].map(parseRoute)).toEqual([undefined, undefined, undefined]);
});

const log: string[] = [];

function createDelegate(name: string) {
  const navigator = createFakeNavigator({
    push: (screen: ScreenName) => log.push(`${name} pushes ${screen}`),
    mergeOptions: () => log.push(`${name} selects the first tab`),
  });
  const dialogs = createFakeDialogs({
    showFailedDialog: () => log.push("not found"),
    show: () => log.push("cannot open"),
  });
  return new DeepLinkDelegate({ dialogDelegate: dialogs, navigatorDelegate: navigator });
}

test("links open once, in the tab that is there, after any number of sign-ins", async () => {
  jest.useFakeTimers();
  // Must be set before the first `init`, which asks for the launch address at once.
  links.state.launchAddress = "tovi://course/1/2/3/4";
  const goToCourse = (...target: unknown[]) => log.push(`course ${target.join(" ")}`);
  createDelegate("first").init(goToCourse);
  await Promise.resolve();
  const second = createDelegate("second");
  second.init(goToCourse);
  await Promise.resolve();
  await Promise.resolve();
  // Two tabs were initialised, yet the launch link opened once. `splice(0)` also empties the log
  // for the next step.
  expect(log.splice(0)).toEqual(["course 1 2 3 4"]);

  links.arrive("https://a.example/share/collection/my-title/7");
  expect(log.splice(0)).toEqual([`second pushes ${ScreenName.COURSE_DETAIL_SCREEN}`]);
  // The page is pushed at once, while the first tab is selected only when the timer fires.
  jest.runAllTimers();
  expect(log.splice(0)).toEqual(["second selects the first tab"]);

  await clipboard.setText("Watch this: tovi://video/abc now");
  await second.openVideoFromClipboard();
  jest.runAllTimers();
  for (const address of ["tovi://video/a b", "tovi://elsewhere/abc", ""]) links.arrive(address);
  // No tab selection appears although the timers ran, because clipboard links keep the current
  // tab. Of the three addresses only one ends in a dialog; the others are dropped silently.
  expect(log.splice(0)).toEqual([`second pushes ${ScreenName.VIDEO_INFO_SCREEN}`, "not found"]);
  jest.useRealTimers();
});

test("a tapped notification is counted and leads to its link", async () => {
  const events: unknown[] = [];
  jest.spyOn(RemoteLogger, "logEvent").mockImplementation((...event) => events.push(event));
  notifications.open({ payload: { collapse_key: "x", extra: { keyNoti: "streak" } } });
  // The spaces around this address must be gone when it is opened.
  notifications.open({
    payload: { extra: { keyNoti: "lesson", lessonId: 5, uri: " https://a.example/news " } },
  });
  notifications.open({ payload: { pushNotification: { extra: { uri: "tovi://video/gone" } } } });
  await Promise.resolve();
  const opened = "kest_daily_noti_open";
  // The lesson id is reported for the lesson kind alone, as text. The first notification has no
  // link, so it is counted and nothing else happens.
  expect(events).toEqual([
    [opened, { content: "CTA", from: "streak", lessonId: "" }],
    [opened, { content: "Reminded", from: "lesson", lessonId: "5" }],
    [opened, { content: "Reminded", from: "", lessonId: "" }],
    ["open_video_from_noti", { videoId: "gone" }],
  ]);
  expect(links.state.opened).toEqual(["https://a.example/news"]);
});
