import { createFakeRequestDialogs } from "@/account/testing/createFakeRequestDialogs";
import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { CodedError } from "@/core/utils/CodedError";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { ContactUsScreenDelegate } from "./ContactUsScreenDelegate";
import { ObservableContactUsScreen } from "./ObservableContactUsScreen";
import { ReportBugDelegate } from "./ReportBugDelegate";
import { SupportMailDelegate } from "./SupportMailDelegate";

const { REPORT_A_BUG, FEATURE_REQUEST } = ContactUsFormType;

const userStore = new ObservableUserStore();
userStore.setUser({ userId: "7", email: "linh@example.com", username: "linh", extraData: [] });

const mails: object[] = [];
const posts: Record<string, FormDataEntryValue>[] = [];
let isBroken = false;

class FakeMailSaga extends PublicSaga {
  run() {
    return [
      serve({ request: ActionType.USER__CONTACT_ADMIN }, (mail: object) => {
        if (isBroken) throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR);
        mails.push(mail);
      }),
    ];
  }
}

beforeEach(() => {
  isBroken = false;
  mails.length = 0;
  posts.length = 0;
  shownMessage.set(null);
  jest.spyOn(globalThis, "fetch").mockImplementation(async (_address, init) => {
    if (isBroken) throw new TypeError("No network");
    posts.push(Object.fromEntries(init?.body as FormData));
    return new Response("ok");
  });
});

function open(formType: ContactUsFormType) {
  const { bus } = createTestCore({ publicSagas: [() => new FakeMailSaga()] });
  const screen = new ObservableContactUsScreen("1", ScreenName.CONTACT_US_SCREEN, formType, "", "");
  const dialogs = createFakeRequestDialogs();
  const delegate = new ContactUsScreenDelegate(
    screen,
    { errorList: [{ data: "It broke", created: "now" }] },
    dialogs,
    new SupportMailDelegate(bus, userStore),
    new ReportBugDelegate(userStore),
    createFakeNavigator(),
  );
  return { screen, dialogs, delegate };
}

test("an idea goes to the support mailbox, once it is written and can be answered", async () => {
  const { screen, dialogs, delegate } = open(FEATURE_REQUEST);
  delegate.send();
  expect(screen.text.error).toBeTruthy();
  screen.text.set(" More tea ");
  screen.email.set("nowhere");
  delegate.send();
  expect(screen.email.error).toBeTruthy();
  screen.email.set("");
  delegate.send();
  await whenIdle();
  expect(mails).toEqual([
    {
      adminEmail: config.general.supportEmail,
      replyToEmail: "linh@example.com",
      subject: "Feature Request",
      message: "More tea",
    },
  ]);
  expect(dialogs.showSuccess).toHaveBeenCalledTimes(1);
});

test.each([FEATURE_REQUEST, REPORT_A_BUG])("a %s that did not arrive can be sent again", async (formType) => {
  const { screen, dialogs, delegate } = open(formType);
  screen.text.set("It broke");
  isBroken = true;
  delegate.send();
  await whenIdle();
  expect(dialogs.showFailure).toHaveBeenCalledTimes(1);
  isBroken = false;
  delegate.send();
  await whenIdle();
  expect(dialogs.showSuccess).toHaveBeenCalledTimes(1);
  expect(mails.length + posts.length).toBe(1);
});

test("a report carries the end of the log, and thanks only when it has arrived", async () => {
  const reports = new ReportBugDelegate(userStore);
  reports.reportBug("", "", `${"x".repeat(20_000)}end`, "Report track bug");
  await whenIdle();
  const [report = {}] = posts;
  expect(report).toMatchObject({
    "entry.1210806792": "7",
    "entry.1995857748": "linh@example.com",
    "entry.1167380371": "Report track bug",
  });
  expect(report["entry.1060857922"]).toMatch(/^x{9997}end$/);
  expect(shownMessage.get()).toMatchObject({ kind: "snackBar" });

  shownMessage.set(null);
  isBroken = true;
  reports.reportBug("", "", "", "");
  userStore.setUser(null);
  reports.reportBug("", "", "", "");
  await whenIdle();
  expect(shownMessage.get()).toBeNull();
});
