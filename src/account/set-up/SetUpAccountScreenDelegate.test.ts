import { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { createTestCore } from "@/core/saga/createTestCore";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { CodedError } from "@/core/utils/CodedError";
import { photos } from "@/platform/photos/index.node";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "../forms/RequestDialogs";
import { keepGuestPassword } from "../guestPasswords";
import { ObservableSetUpAccountScreen } from "./ObservableSetUpAccountScreen";
import { SetUpAccountScreenDelegate } from "./SetUpAccountScreenDelegate";

const GUEST = "someone@guest.tovi.app";
const requests: [ActionType, unknown][] = [];
let isUploadBroken = false;

class FakeAccountSaga extends PublicSaga {
  constructor(private readonly userStore: ObservableUserStore) {
    super();
  }

  run() {
    const answer = (request: ActionType, work: (payload: { user?: object }) => unknown = () => null) =>
      serve({ request }, (payload: { user?: object }) => {
        requests.push([request, payload]);
        return work(payload);
      });
    return [
      answer(ActionType.USER__CHANGE_EMAIL_AND_PASSWORD),
      answer(ActionType.USER__UPDATE_INFO),
      answer(ActionType.USER__EDIT, ({ user }) => this.userStore.existingCurrentUser.update({ ...user })),
      answer(ActionType.IMAGE__UPLOAD_AVATAR, () => {
        if (isUploadBroken) throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR);
        return { photoURL: "https://media.example/me.jpg" };
      }),
    ];
  }
}

test("what was saved before a failure is not saved again, and the guest's own password opens the account", async () => {
  const userStore = new ObservableUserStore();
  userStore.setUser({ userId: "1", email: GUEST, username: "guest", displayName: "guest" });
  await keepGuestPassword(GUEST, "made up");
  const { bus } = createTestCore({ publicSagas: [() => new FakeAccountSaga(userStore)] });
  const model = new ObservableSetUpAccountScreen(userStore.existingCurrentUser, "component1");
  const dialogs = { showWaiting: jest.fn(), dismiss: jest.fn(), showEnd: jest.fn() };
  const navigator = { dismissScreen: jest.fn() };
  const delegate = new SetUpAccountScreenDelegate(
    bus,
    model,
    dialogs as unknown as RequestDialogs,
    navigator as unknown as NavigatorDelegate,
    userStore,
  );

  photos.setNext({ path: "file:///me.jpg", mime: "image/jpeg", name: "me.jpg" });
  await delegate.choosePhoto();
  model.email.set("mai@example.com ");
  model.password.set("my own one");
  model.confirmPassword.set("my own one");
  model.displayName.set("Mai");
  isUploadBroken = true;
  await delegate.saveInfo();
  expect(dialogs.showEnd).toHaveBeenCalledTimes(1);
  expect(navigator.dismissScreen).not.toHaveBeenCalled();

  isUploadBroken = false;
  await delegate.saveInfo();
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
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
  await delegate.saveInfo();
  expect(requests).toEqual([]);
});
