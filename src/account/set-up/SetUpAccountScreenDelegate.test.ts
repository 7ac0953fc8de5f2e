/*
 * Drives the model and the delegate as the screen would, with a fake saga for the server and fakes
 * for dialogs and navigator. Each test opens a new screen for a guest whose password has been
 * kept, then looks at the requests sent, the calls on the fakes and the user in the store. Two
 * variables steer the server: isUploadBroken makes the upload fail, and serverAnswer holds up or
 * fails the profile update. As openScreen clears serverAnswer, it has to be set afterwards.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { CodedError } from "@/core/utils/CodedError";
import { photos } from "@/platform/photos/index.node";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { keepGuestPassword } from "../guestPasswords";
import { ObservableSetUpAccountScreen, SetUpAccountScreenDelegate } from "./SetUpAccountScreenDelegate";

/**
 * Has to pass isGuestEmail, or hasCredentials stays false and no change of address and password is
 * requested.
 */
const GUEST = "someone@guest.tovi.app";
const requests: [ActionType, unknown][] = [];
let isUploadBroken = false;
/**
 * Undefined lets the profile update succeed at once; a pending promise keeps the save hanging.
 */
let serverAnswer: Promise<void> | undefined;

class FakeAccountSaga extends PublicSaga {
  constructor(private readonly userStore: ObservableUserStore) {
    super();
  }

  run() {
    return [
      serve({ request: ActionType.USER__CHANGE_EMAIL_AND_PASSWORD }, ({ newEmail }) => ({ newEmail })),
      serve({ request: ActionType.USER__UPDATE_INFO }, async () => await serverAnswer),
      serve({ request: ActionType.USER__EDIT }, ({ user: editedUser }) => {
        const { extraData, timeLearning, ...profile } = editedUser;
        // Writing the edit into the store's user is what makes the model's differences disappear,
        // so that a second save has less to send.
        this.userStore.existingCurrentUser.update(profile);
        return { user: { userId: "1" }, editedUser };
      }),
      serve({ request: ActionType.IMAGE__UPLOAD_AVATAR }, () => {
        if (isUploadBroken) throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR);
        return { photoURL: "https://media.example/me.jpg" };
      }),
    ];
  }
}

async function openScreen() {
  // Emptied in place, because the list is shared by the tests and by the subscriber below.
  requests.length = 0;
  serverAnswer = undefined;
  const userStore = new ObservableUserStore();
  userStore.setUser({ userId: "1", email: GUEST, username: "guest", displayName: "guest" });
  await keepGuestPassword(GUEST, "made up");
  const { bus } = createTestCore({ publicSagas: [() => new FakeAccountSaga(userStore)] });
  bus.subscribe(({ action: { type, payload, requestId } }) => {
    // Keeps an action only if its request id begins with its own type; one of another type
    // carrying the same id is passed over.
    if (requestId?.startsWith(`${type}#`)) requests.push([type, payload]);
  });
  const model = new ObservableSetUpAccountScreen(userStore.existingCurrentUser);
  const dialogs = createFakeDialogs();
  const navigator = createFakeNavigator();
  const delegate = new SetUpAccountScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      observableScreen: model,
      dialogDelegate: dialogs,
      navigatorDelegate: navigator,
      rootStore: { userStore },
    }),
  );
  return { userStore, bus, model, dialogs, navigator, delegate };
}

test("what was saved before a failure is not saved again, and the guest's own password opens the account", async () => {
  const { model, dialogs, navigator, delegate } = await openScreen();
  photos.setNext({ path: "file:///me.jpg", mime: "image/jpeg", name: "me.jpg" });
  await delegate.choosePhoto();
  // The trailing space shows that the address is trimmed before it is sent.
  model.email.set("mai@example.com ");
  model.password.set("my own one");
  model.confirmPassword.set("my own one");
  model.displayName.set("Mai");
  isUploadBroken = true;
  // Gets past the address and password, then fails at the upload, so the profile is not sent yet
  // and the screen stays.
  await delegate.saveInfo();
  expect(dialogs.confirm).toHaveBeenCalledTimes(1);
  expect(navigator.dismissScreen).not.toHaveBeenCalled();

  isUploadBroken = false;
  // The saved address is no guest's any more, so this run begins with the photo. Hence one request
  // for the credentials but two for the upload.
  await delegate.saveInfo();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
  // The local edits that follow each step are left out; only what goes to the server counts here.
  expect(requests.filter(([type]) => type !== ActionType.USER__EDIT)).toEqual([
    [
      ActionType.USER__CHANGE_EMAIL_AND_PASSWORD,
      {
        newEmail: "mai@example.com",
        newPassword: "my own one",
        confirmPassword: "my own one",
        currentPassword: "made up",
      },
    ],
    [ActionType.IMAGE__UPLOAD_AVATAR, { fileName: "me.jpg", path: "file:///me.jpg", mime: "image/jpeg" }],
    [ActionType.IMAGE__UPLOAD_AVATAR, { fileName: "me.jpg", path: "file:///me.jpg", mime: "image/jpeg" }],
    [ActionType.USER__UPDATE_INFO, { user: { displayName: "Mai" } }],
  ]);

  requests.length = 0;
  // Model and user agree by now, so nothing but the dismissal is left to do.
  await delegate.saveInfo();
  expect(requests).toEqual([]);
});

describe("going back while the save hangs", () => {
  async function leaveWhileSaving() {
    const screen = await openScreen();
    const server = Promise.withResolvers<void>();
    serverAnswer = server.promise;
    screen.model.displayName.set("Mai");
    const saved = screen.delegate.saveInfo();
    // The profile request is on its way from here on, so whatever is typed later cannot be part of
    // it.
    await until(() => requests.length > 0);
    // A second call during the save means going back, and returns although the server has not
    // answered.
    await screen.delegate.saveInfo();
    expect(screen.navigator.dismissScreen).toHaveBeenCalledTimes(1);
    screen.bus.unsubscribeAll();
    return { ...screen, server, saved };
  }

  test("leaves the screen, and all that was typed is saved without closing anything else", async () => {
    const { model, server, saved, userStore, navigator, dialogs } = await leaveWhileSaving();
    // Comes too late for the first request and is picked up by the second round of saving that
    // follows once the learner has left.
    model.userName.set("mai");
    server.resolve();
    await saved;
    expect(userStore.existingCurrentUser).toMatchObject({ displayName: "Mai", username: "mai" });
    expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
    expect(dialogs.endWaiting).toHaveBeenCalledTimes(1);
  });

  test("a late failure is told", async () => {
    const { server, saved } = await leaveWhileSaving();
    // The screen has been left, so the failure goes to the snack bar and not to a dialog.
    server.reject(new CodedError(ErrorCode.GENERAL__TIMED_OUT));
    await saved;
    expect(shownMessage.get()?.text).toContain("Your account couldn't be saved.");
  });

  test("a late answer leaves the next learner's account alone", async () => {
    const { server, saved, userStore } = await leaveWhileSaving();
    // Another learner signs in before the answer arrives. The delegate then finds a different user
    // id, drops the result and stays silent.
    userStore.setUser({ userId: "2", email: "lan@example.com", username: "lan", displayName: "Lan" });
    server.resolve();
    await saved;
    expect(userStore.existingCurrentUser.displayName).toBe("Lan");
  });
});
