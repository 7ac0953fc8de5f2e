/*
 * Tests the sending of contact forms and of the event log down to the request itself. Only fetch
 * is replaced, along with dialogs and navigator, so the checks of the delegates and the building
 * of the report really run. The mock notes the posts that arrive and can be told to fail; the user
 * is shared, while posts and event store are made anew for each test.
 */
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ObservableEventStore } from "@/core/store/ObservableEventStore";
import { strings } from "@/core/strings/strings";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { EventLogsScreenDelegate } from "../event-logs/EventLogsScreenDelegate";
import { ContactUsScreenDelegate, ObservableContactUsScreen } from "./ContactUsScreenDelegate";

const { REPORT_A_BUG, FEATURE_REQUEST, FEEDBACK, REPORT_AN_ERROR } = ContactUsFormType;
/**
 * Field names of the web form, as ReportBugDelegate posts them.
 */
const [TEXT, LOG, EMAIL, STATUS] = [
  "entry.745178705",
  "entry.1060857922",
  "entry.1995857748",
  "entry.1167380371",
] as const;

const userStore = new ObservableUserStore();
userStore.setUser({ userId: "7", email: "linh@example.com", username: "linh", extraData: [] });

let posts: Record<string, FormDataEntryValue>[];
let eventStore: ObservableEventStore;
let isBroken: boolean;

beforeEach(() => {
  isBroken = false;
  posts = [];
  eventStore = new ObservableEventStore();
  eventStore.add("It broke");
  // A post that fails is not noted, so the length of posts counts what arrived.
  jest.spyOn(globalThis, "fetch").mockImplementation(async (_address, init) => {
    if (isBroken) return new Response("", { status: 500 });
    posts.push(Object.fromEntries(init?.body as FormData));
    return new Response("ok");
  });
});

/**
 * Opens a form with no text and no address, so that whatever is sent was set by the test or comes
 * from the account.
 */
function open(formType: ContactUsFormType) {
  const screen = new ObservableContactUsScreen(formType, "", "");
  const dialogs = createFakeDialogs();
  const navigator = createFakeNavigator();
  const delegate = new ContactUsScreenDelegate(
    createFakeScreen({
      observableScreen: screen,
      rootStore: { eventStore, userStore },
      dialogDelegate: dialogs,
      navigatorDelegate: navigator,
    }),
  );
  return { screen, dialogs, navigator, delegate };
}

/**
 * A function, because eventStore is replaced before each test and must be read after that.
 */
const openEventLog = () =>
  new EventLogsScreenDelegate(createFakeScreen({ rootStore: { eventStore, userStore } }));

test("an idea is sent once it is written and can be answered", async () => {
  const { screen, delegate } = open(FEATURE_REQUEST);
  // Stopped by the check for the missing text, before any request.
  await delegate.send();
  expect(screen.text.error).toBeTruthy();
  screen.text.set(" More tea ");
  screen.email.set("nowhere");
  await delegate.send();
  expect(screen.email.error).toBeTruthy();
  screen.email.set("");
  await delegate.send();
  // One post from three attempts, trimmed; the empty address gave way to the account's.
  expect(posts).toMatchObject([{ [TEXT]: "More tea", [EMAIL]: "linh@example.com", "entry.1210806792": "7" }]);
});

test("a written message is not thrown away without a question", () => {
  const { screen, dialogs, navigator, delegate } = open(FEEDBACK);
  screen.text.set("More tea");
  delegate.leave();
  expect(navigator.dismissScreen).not.toHaveBeenCalled();
  // Plays the learner's consent: the fake dialog notes the options it was given, and the test
  // calls the answer itself.
  dialogs.confirm.mock.lastCall?.[0].onConfirm();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
  // A lone space is as good as nothing, so leave closes at once and the count goes from 1 to 2.
  screen.text.set(" ");
  delegate.leave();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(2);
});

test.each([
  [FEEDBACK, /^$/],
  [FEATURE_REQUEST, /^$/],
  [REPORT_AN_ERROR, /^$/],
  [REPORT_A_BUG, /It broke/],
])("a %s that did not arrive can be sent again, and arrives once", async (formType, log) => {
  // The pattern tells which forms carry the log: "It broke" is in the store for all four, but goes
  // along with REPORT_A_BUG alone.
  const { screen, dialogs, delegate } = open(formType);
  screen.text.set("Hello");
  isBroken = true;
  await delegate.send();
  expect(dialogs.showFailedDialog).toHaveBeenCalledTimes(1);
  isBroken = false;
  // Both calls start before either has finished. The first sets isSending, the second returns on
  // it, hence one success and one post.
  await Promise.all([delegate.send(), delegate.send()]);
  expect(dialogs.showSuccessDialog).toHaveBeenCalledTimes(1);
  expect(posts).toMatchObject([{ [STATUS]: formType, [LOG]: expect.stringMatching(log) }]);
});

test("the event log counts as sent only once it has arrived, with all that it holds", async () => {
  const { sendLogsToDevelopers } = openEventLog();
  isBroken = true;
  await sendLogsToDevelopers();
  expect(eventStore.isSendToDevelop).toBe(false);
  expect(shownMessage.get()).toMatchObject({ text: strings.Something_went_wrong_please });

  isBroken = false;
  // Not awaited yet, so that an error can come in while the log is on its way.
  const sending = sendLogsToDevelopers();
  eventStore.add("It broke meanwhile");
  await sending;
  // The log arrived, but without the newest error, so the store as a whole does not count as sent.
  expect(eventStore.isSendToDevelop).toBe(false);

  // Of these three calls just one posts: one of the pair finds the other at work, and the last
  // finds nothing new. With the post before, that makes two.
  await Promise.all([sendLogsToDevelopers(), sendLogsToDevelopers()]);
  await sendLogsToDevelopers();
  expect(eventStore.isSendToDevelop).toBe(true);
  expect(shownMessage.get()).toMatchObject({ text: strings.reported });
  expect(posts.map((post) => post[STATUS])).toEqual(["Report track bug", "Report track bug"]);
});

test("a log that is too long keeps its newest errors", async () => {
  const { sendLogsToDevelopers } = openEventLog();
  // The store lists the newest first: d, c, b, a. Two entries of some 4000 characters fit into
  // 10,000, a third would not, so d and c remain.
  for (const name of "abcd") eventStore.add(name.repeat(4000));
  await sendLogsToDevelopers();
  // Longer than the limit by itself, yet still sent, since toLog takes the first entry whatever
  // its length and cuts the end.
  eventStore.add(`newest ${"x".repeat(20_000)}`);
  await sendLogsToDevelopers();
  const [several = "", one] = posts.map((post) => String(post[LOG]));
  expect(JSON.parse(several).map(({ data }: { data: string }) => data[0])).toEqual(["d", "c"]);
  // The 17 characters up to and including "newest " and 9983 times x make exactly 10,000. The cut
  // leaves no closing quote or bracket, so this log cannot be parsed.
  expect(one).toMatch(/^\[\{"data":"newest x{9983}$/);
});
