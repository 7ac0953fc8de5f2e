import { put } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { apiHttpClient } from "@/core/request/apiHttpClient";
import { createRequest } from "@/core/request/createRequest";
import type { ServerErrorRecord } from "@/core/request/handleServerError";
import { listenTo } from "@/core/saga/listenTo";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { background, type SagaIterator } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { wait } from "@/core/saga/wait";
import { assertExists } from "@/core/utils/assertExists";
import { assertRequired } from "@/core/utils/assertRequired";
import { CodedError } from "@/core/utils/CodedError";
import { reportFailure } from "@/core/utils/reportFailure";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { UserChange } from "@/database/models/UserModel";
import type { DatabaseHandle } from "@/platform/database/types";
import { lifecycle } from "@/platform/lifecycle";
import { ChangeEmailAndPasswordResponseResolver, ContactAdminResponseResolver } from "@/validation/answers";
import type { UserResolver } from "@/validation/entities";
import { accountStrings } from "../accountStrings";
import { forgetGuestPassword } from "../guestPasswords";
import { createCredentialRules } from "./credentialRules";
import { extendExpired } from "./extendExpired";
import { postToAccountServer } from "./postToAccountServer";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.USER__CHANGE_EMAIL]: EmailChange;
    [ActionType.USER__CHANGE_EMAIL_SUCCEEDED]: { newEmail: string };
    [ActionType.USER__CHANGE_PASSWORD]: PasswordChange;
    [ActionType.USER__CHANGE_EMAIL_AND_PASSWORD]: Omit<EmailChange & PasswordChange, "currentPassword"> & {
      /** Missing where the device no longer has the password that it made for the guest. */
      currentPassword: string | undefined;
    };
    [ActionType.USER__CHANGE_EMAIL_AND_PASSWORD_SUCCEEDED]: { newEmail: string };
    [ActionType.USER__EDIT]: EditOptions & { user: Partial<UserChange>; downloadData?: string };
    [ActionType.USER__EDIT_SUCCEEDED]: {
      user: User;
      editedUser: Partial<UserChange>;
      downloadData?: string;
    };
    [ActionType.USER__UPDATE_LEARNING_TIME]: { seconds: number };
    [ActionType.USER__UPDATE_LEARNING_TIME_SUCCEEDED]: { timeLearning: number };
    [ActionType.USER__FETCH_SUCCEEDED]: { user: User };
    [ActionType.USER__CHECK_SUCCEEDED]: { blocked: boolean };
    [ActionType.USER__UPDATE_INFO]: { user: Partial<UserChange> };
    [ActionType.USER__CONTACT_ADMIN]: {
      adminEmail: string;
      replyToEmail: string;
      subject: string;
      message: string;
    };
  }
}

type User = Resolved<UserResolver>;

interface EditOptions {
  doNotMarkDirty?: boolean;
  doNotPublishEvent?: boolean;
}

interface EmailChange {
  newEmail: string;
  currentPassword: string;
}

interface PasswordChange {
  newPassword: string;
  confirmPassword: string;
  currentPassword: string;
}

const STATUS_TIME_LIMIT = 8000;

/** Serves the signed-in learner: their profile and settings, their e-mail address and password. */
export class UserSaga extends ProtectedSaga {
  private readonly sharedDb: DatabaseHandle;
  private readonly userDb: DatabaseHandle;
  private readonly models: SagaServices["models"];

  constructor({ database, models }: SagaServices) {
    super();
    this.sharedDb = database.getDb("shared");
    this.userDb = database.getDb("user");
    this.models = models;
  }

  run({ API_URL }: Env, config: Config) {
    const { SSO_API, API_END_POINT_SUB } = config.general;
    const rules = createCredentialRules(config);
    return [
      // One queue for all that gives out a new token: each call has to send the newest one.
      inOrder(
        serve({ request: ActionType.USER__CHANGE_EMAIL_AND_PASSWORD }, (payload, answer) => {
          const { newEmail, newPassword, confirmPassword, currentPassword } = payload;
          assertRequired(
            { email: newEmail, password: newPassword, confirmPassword },
            { email: rules.email, password: rules.password, confirmPassword: rules.repeated(newPassword) },
          );
          answer.put(ActionType.USER__CHANGING_EMAIL_AND_PASSWORD);
          const body = { newEmail, newPassword, currentPassword };
          return this.changeCredentials(`${API_URL}/change-email-and-password`, body, { newEmail });
        }),
        serve({ request: ActionType.USER__CHANGE_EMAIL }, (payload, answer) => {
          const { newEmail, currentPassword } = payload;
          assertRequired({ email: newEmail }, { email: rules.email });
          answer.put(ActionType.USER__CHANGING_EMAIL);
          const body = { newEmail, password: currentPassword };
          return this.changeCredentials(`${API_URL}/change-email`, body, { newEmail });
        }),
        serve({ request: ActionType.USER__CHANGE_PASSWORD }, (payload, answer) => {
          const { newPassword, confirmPassword, currentPassword } = payload;
          assertRequired(
            { password: newPassword, confirmPassword },
            { password: rules.password, confirmPassword: rules.repeated(newPassword) },
          );
          answer.put(ActionType.USER__CHANGING_PASSWORD);
          return this.changeCredentials(`${API_URL}/change-password`, { newPassword, currentPassword });
        }),
        serve({ request: ActionType.USER__REFRESH_TOKEN, progress: ActionType.USER__REFRESHING_TOKEND }, () =>
          this.refreshToken(API_URL),
        ),
      ),
      inOrder(
        serve(
          { request: ActionType.USER__EDIT, progress: ActionType.USER__EDITING },
          async ({ user, downloadData, ...options }) => {
            const userId = await this.getUserId();
            await this.update({ ...user, userId }, options);
            return { user: await this.readUser(), downloadData, editedUser: user };
          },
        ),
        serve(
          {
            request: ActionType.USER__UPDATE_LEARNING_TIME,
            progress: ActionType.USER__UPDATING_LEARNING_TIME,
          },
          async ({ seconds }) => {
            const { userId, timeLearning: earlier } = await this.readUser();
            const timeLearning = earlier.getTime() + seconds * 1000;
            await this.update({ userId, timeLearning }, { doNotMarkDirty: true });
            return { timeLearning };
          },
        ),
        serve({ request: ActionType.USER__FETCH, progress: ActionType.USER__FETCHING }, async () => ({
          user: await this.readUser(),
        })),
      ),
      serve({ request: ActionType.USER__CHECK, progress: ActionType.USER__CHECKING }, async () => ({
        blocked: await this.isBlocked(API_END_POINT_SUB),
      })),
      serve(
        { request: ActionType.USER__UPDATE_INFO, progress: ActionType.USER__UPDATING_INFO },
        async ({ user }) => {
          await postToAccountServer(SSO_API, "/profile/update", user, await this.getAccessToken());
        },
      ),
      serve(
        { request: ActionType.USER__CONTACT_ADMIN, progress: ActionType.USER__CONTACTING_ADMIN },
        async (message) => {
          const reply = await postToAccountServer(API_URL, "/contact-admin", message);
          new ContactAdminResponseResolver().resolve(reply, true);
        },
      ),
      background("renewal of the access token", function* () {
        yield put(createAction(ActionType.USER__REFRESH_TOKEN));
        yield* listenTo(lifecycle.subscribe, function* (state) {
          if (state === "foreground") yield put(createAction(ActionType.USER__REFRESH_TOKEN));
        });
      }),
    ];
  }

  private async getUserId(): Promise<string> {
    return assertExists(await this.models.sessionModel.getUserId(this.sharedDb), "Nobody is signed in.");
  }

  private getAccessToken(): Promise<string | null> {
    return this.models.sessionModel.getAccessToken(this.sharedDb);
  }

  private async readUser() {
    const { user } = await this.models.userModel.getUserById(this.userDb, await this.getUserId());
    return assertExists(user, "The signed-in user is not stored.");
  }

  private update(user: UserChange, options: EditOptions): Promise<void> {
    return this.userDb.transaction((transaction) =>
      this.models.userModel.updateUser(transaction, user, "local", options),
    );
  }

  /** A generator, because a token that comes after sign-out must not be stored. */
  private *changeCredentials<Result = null>(
    url: string,
    body: object,
    result: Result = null as Result,
  ): SagaIterator<Result> {
    const token = assertExists(yield* wait(this.getAccessToken()), "Nobody is signed in.");
    const reply = yield* wait(postToAccountServer(url, "", body, token));
    const { accessToken } = new ChangeEmailAndPasswordResponseResolver().resolve(reply, true);
    if (accessToken) yield* this.storeToken(accessToken);
    // Changed is changed, whatever becomes of the old password.
    yield* wait(
      this.readUser()
        .then(({ email }) => forgetGuestPassword(email))
        .catch((failure) => reportFailure(failure, "Forgetting a guest's password")),
    );
    if (!accessToken) throw new CodedError(accountStrings.logInWithNewData);
    return result;
  }

  private *refreshToken(base: string): SagaIterator<void> {
    const token = yield* wait(extendExpired(base, yield* wait(this.getAccessToken())));
    if (token) yield* this.storeToken(token);
  }

  private *storeToken(accessToken: string): SagaIterator<void> {
    yield* wait(
      this.sharedDb.transaction((transaction) =>
        this.models.sessionModel.upsertAccessToken(transaction, accessToken),
      ),
    );
  }

  /** Only a server that says so blocks a learner: one who is offline goes on learning. */
  private async isBlocked(base: string): Promise<boolean> {
    const accessToken = await this.getAccessToken();
    const request = createRequest("get", base, "me?products=[]", null, null, { accessToken });
    try {
      const { data } = await apiHttpClient.request({ ...request, timeout: STATUS_TIME_LIMIT });
      return data?.blocked === true;
    } catch (failure) {
      return (failure as ServerErrorRecord).messages?.[0]?.id === "user_block";
    }
  }
}
