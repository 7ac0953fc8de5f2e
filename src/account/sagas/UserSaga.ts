/*
 * Answers the signed-in user's requests: run builds a table of handlers, each taking one action to
 * an account server or to the databases on the device. Credential changes and token renewal share
 * one TokenKeeper. Edits, learning time and fetches work on the stored user and stand together
 * inside inOrder, because they read and write the same row. The id of that row comes from the
 * session in the shared database, so these handlers fail while nobody is signed in. Two background
 * entries run beside the handlers and put actions of their own, one for news from the TokenKeeper
 * and one for renewals.
 */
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
import { background } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { assertExists } from "@/core/utils/assertExists";
import { assertRequired } from "@/core/utils/assertRequired";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { UserChange } from "@/database/models/UserModel";
import type { DatabaseHandle } from "@/platform/database/types";
import { lifecycle } from "@/platform/lifecycle";
import { ContactAdminResponseResolver } from "@/validation/answers";
import type { UserResolver } from "@/validation/entities";
import { createCredentialRules } from "./credentialRules";
import { postToAccountServer } from "./postToAccountServer";
import { TokenKeeper } from "./TokenKeeper";

/**
 * Merges the payloads of the user actions into the shared map. What a handler below returns has
 * the shape of the matching SUCCEEDED entry, so the two have to change together.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.USER__CHANGE_EMAIL]: EmailChange;
    [ActionType.USER__CHANGE_EMAIL_SUCCEEDED]: { newEmail: string };
    [ActionType.USER__CHANGE_PASSWORD]: PasswordChange;
    /**
     * The key is omitted before it is declared again, because intersecting string with string |
     * undefined would give plain string and lose the missing case.
     */
    [ActionType.USER__CHANGE_EMAIL_AND_PASSWORD]: Omit<EmailChange & PasswordChange, "currentPassword"> & {
      /** Missing where the device no longer has the password that it made for the guest. */
      currentPassword: string | undefined;
    };
    [ActionType.USER__CHANGE_EMAIL_AND_PASSWORD_SUCCEEDED]: { newEmail: string };
    [ActionType.USER__EDIT]: EditOptions & { user: Partial<UserChange>; downloadData?: string };
    /**
     * user is the whole row as read back after the write, editedUser just the fields that were
     * asked for, and downloadData comes through from the request untouched.
     */
    [ActionType.USER__EDIT_SUCCEEDED]: {
      user: User;
      editedUser: Partial<UserChange>;
      downloadData?: string;
    };
    /**
     * The request counts in seconds, the answer below gives the new total in milliseconds.
     */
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

/**
 * Handed on to updateUser as they are. The edit handler collects them as the rest of its payload,
 * so a new option here needs no change there.
 */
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

/**
 * Limits the blocked check alone; running out of time counts there as not blocked.
 */
const STATUS_TIME_LIMIT = 8000;

/** Serves the signed-in learner: their profile and settings, their e-mail address and password. */
export class UserSaga extends ProtectedSaga {
  /**
   * Holds the session, from which the user id and the access token are read; the user's own row is
   * in userDb.
   */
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
    const tokens = new TokenKeeper({
      apiUrl: API_URL,
      signOnUrl: SSO_API,
      sharedDb: this.sharedDb,
      sessionModel: this.models.sessionModel,
      // Passed as a function, so the user is read when the TokenKeeper asks and not while this
      // table is built, when nobody may be signed in.
      readUser: () => this.readUser(),
    });
    return [
      serve({ request: ActionType.USER__CHANGE_EMAIL_AND_PASSWORD }, async (payload, answer) => {
        const { newEmail, newPassword, confirmPassword, currentPassword } = payload;
        // currentPassword is left out of the check because it may be undefined here.
        assertRequired(
          { email: newEmail, password: newPassword, confirmPassword },
          { email: rules.email, password: rules.password, confirmPassword: rules.repeated(newPassword) },
        );
        // Put by hand after the check, so input that breaks the rules fails before any progress is
        // reported.
        answer.put(ActionType.USER__CHANGING_EMAIL_AND_PASSWORD);
        const body = { newEmail, newPassword, currentPassword };
        // The credentials that hold once the server has agreed, as opposed to the body, which also
        // proves the current ones.
        const next = { email: newEmail, password: newPassword };
        await tokens.changeCredentials(`${API_URL}/change-email-and-password`, body, next);
        return { newEmail };
      }),
      serve({ request: ActionType.USER__CHANGE_EMAIL }, async (payload, answer) => {
        // Renamed because this request sends the current password as password. It stays valid
        // after the change, so it also goes into the new credentials below.
        const { newEmail, currentPassword: password } = payload;
        assertRequired({ email: newEmail }, { email: rules.email });
        answer.put(ActionType.USER__CHANGING_EMAIL);
        await tokens.changeCredentials(
          `${API_URL}/change-email`,
          { newEmail, password },
          { email: newEmail, password },
        );
        return { newEmail };
      }),
      serve({ request: ActionType.USER__CHANGE_PASSWORD }, async (payload, answer) => {
        const { newPassword, confirmPassword, currentPassword } = payload;
        // The rule for the repetition is built for each request from the password just typed: with
        // "abcd1234" as the new one, "abcd123" as its repetition is refused.
        assertRequired(
          { password: newPassword, confirmPassword },
          { password: rules.password, confirmPassword: rules.repeated(newPassword) },
        );
        answer.put(ActionType.USER__CHANGING_PASSWORD);
        const body = { newPassword, currentPassword };
        await tokens.changeCredentials(`${API_URL}/change-password`, body, { password: newPassword });
      }),
      serve({ request: ActionType.USER__REFRESH_TOKEN, progress: ActionType.USER__REFRESHING_TOKEND }, () =>
        tokens.refresh(),
      ),
      inOrder(
        serve(
          { request: ActionType.USER__EDIT, progress: ActionType.USER__EDITING },
          async ({ user, downloadData, ...options }) => {
            // Comes before any database work, so extra data that fails this check leaves the row
            // unchanged. An edit may leave extraData out, so undefined arrives here too.
            this.models.userExtraDataModel.assertReadable(user.extraData);
            const userId = await this.getUserId();
            // userId stands after the spread, so an id inside the edit cannot direct the write to
            // another row.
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
            // The old total is read first and the sum written later. Two runs that overlapped
            // would start from the same total and lose one addition.
            const { userId, timeLearning: earlier } = await this.readUser();
            // The stored Date serves as a duration, its milliseconds since the epoch being the
            // time learned: 60000 and 30 more seconds give 60000 + 30 * 1000 = 90000.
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
          // Sends the fields to the server only; the row on the device changes through USER__EDIT.
          // The token is read anew for each request and may be null.
          await postToAccountServer(SSO_API, "/profile/update", user, await this.getAccessToken());
        },
      ),
      serve(
        { request: ActionType.USER__CONTACT_ADMIN, progress: ActionType.USER__CONTACTING_ADMIN },
        async (message) => {
          // No access token goes along with the message. The reply comes back unchecked, so the
          // resolver goes over it before the request counts as answered.
          const reply = await postToAccountServer(API_URL, "/contact-admin", message);
          new ContactAdminResponseResolver().resolve(reply, true);
        },
      ),
      background("refused access tokens", () =>
        listenTo(tokens.subscribe, function* (news) {
          // The news itself is the action type, so a TokenKeeper may publish only types that need
          // no payload.
          yield put(createAction(news));
        }),
      ),
      background("renewal of the access token", function* () {
        // The first renewal is asked for here, since the listener below does so only when the app
        // is reported to be in the foreground.
        yield put(createAction(ActionType.USER__REFRESH_TOKEN));
        yield* listenTo(lifecycle.subscribe, function* (state) {
          if (state === "foreground") yield put(createAction(ActionType.USER__REFRESH_TOKEN));
        });
      }),
    ];
  }

  /**
   * Throws when the session names no user, so callers never go on with a null id.
   */
  private async getUserId(): Promise<string> {
    return assertExists(await this.models.sessionModel.getUserId(this.sharedDb), "Nobody is signed in.");
  }

  private getAccessToken(): Promise<string | null> {
    return this.models.sessionModel.getAccessToken(this.sharedDb);
  }

  /**
   * Needs both databases: the id from the session, then the row with that id. Either one missing
   * is an error, not an empty result.
   */
  private async readUser() {
    const { user } = await this.models.userModel.getUserById(this.userDb, await this.getUserId());
    return assertExists(user, "The signed-in user is not stored.");
  }

  /**
   * Runs the write in a transaction of its own and marks it as "local". The user must carry its
   * userId, which both callers add.
   */
  private update(user: UserChange, options: EditOptions): Promise<void> {
    return this.userDb.transaction((transaction) =>
      this.models.userModel.updateUser(transaction, user, "local", options),
    );
  }

  /** Only a server that says so blocks a learner: one who is offline goes on learning. */
  private async isBlocked(base: string): Promise<boolean> {
    // Read outside the try, so a failing database rejects the check, while a failing request is
    // turned into an answer below.
    const accessToken = await this.getAccessToken();
    const request = createRequest("get", base, "me?products=[]", { credentials: { accessToken } });
    try {
      const { data } = await apiHttpClient.request({ ...request, timeout: STATUS_TIME_LIMIT });
      // Only a real true blocks: a missing body, a missing field or the text "true" all give
      // false.
      return data?.blocked === true;
    } catch (failure) {
      // A refusal may itself be the news of the block, given by the id of its first message. A
      // failure without messages, such as a lost connection, gives undefined here and so false.
      return (failure as ServerErrorRecord).messages?.[0]?.id === "user_block";
    }
  }
}
